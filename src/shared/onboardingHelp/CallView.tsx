/*
 * Shows a card that tells whether the help line is open and lets the user call it. CallView works
 * out the opening state from the phone's clock and hands the same answer to Status, Agent and
 * CallButton, which hold no state of their own and only choose colours, pictures, texts and
 * whether a press counts. A press on the open button goes through phoneDialer, which fires the
 * analytics tag and then opens the number.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AgentIcon } from '../../assets/startup/AgentIcon';
import { OfflineBadge } from '../../assets/startup/OfflineBadge';
import { OnlineBadge } from '../../assets/startup/OnlineBadge';
import { AnalyticsTags } from '../../core/analytics/AnalyticsTags';
import { fireTag } from '../../core/analytics/fireTag';
import { helpAgentNumbers } from '../../core/i18n/publisher';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { text } from '../../core/theme/texts';
import { scale, verticalScale } from '../../core/theme/windowDimensions';
import { openUrl } from '../../platform/links';
import { Divider } from '../../ui/basics/Divider';
import { Touchable } from '../../ui/buttons/Touchable';
import { Icon } from '../../ui/icon/Icon';
import { StyledText } from '../../ui/styledText/StyledText';
import { helpAgentAvailability } from './helpAgentAvailability';

/**
 * The tag is fired before the link is opened, so a press is counted even when the phone can't open
 * the dialer or the user gives up the call there.
 */
async function phoneDialer(phone: string) {
  fireTag(AnalyticsTags.callHelp);
  await openUrl({ phone });
}

/** Whether the call centre answers right now, and the button that calls it while it does. */
export function CallView() {
  // Read once per render, so that the status, the picture and the button can't contradict each
  // other around an opening or closing time. Both limits are exclusive: on a Monday, 08:00:00.000
  // still gives false and 08:00:00.001 gives true; on a Sunday there are no hours, so it is false
  // all day.
  const isOpen = helpAgentAvailability();
  return (
    <View style={styles.card}>
      <Status isOpen={isOpen} />
      <Agent isOpen={isOpen} />
      <View style={styles.band}>
        <Text style={styles.bandText} testID="onboarding_help_direct_call">
          {translate('onboarding_help_direct_call')}
        </Text>
      </View>
      <View style={styles.hours}>
        <Divider height={1} color={color.alto} />
        <StyledText
          text={translate('onboarding_help_call_description')}
          tagStyles={{ b: styles.hour }}
          style={styles.hoursText}
          testID="onboarding_help_call_description"
        />
        <Divider height={1} color={color.alto} />
      </View>
      <CallButton isOpen={isOpen} />
    </View>
  );
}

/**
 * One tint colours both the bar and the first line, green while open and silver while closed. The
 * line about availability changes its words but keeps its own text colour.
 */
function Status({ isOpen }: { isOpen: boolean }) {
  const tint = isOpen ? color.forestGreen : color.lightSilver;
  return (
    <View style={styles.status}>
      <View style={[styles.statusBar, { backgroundColor: tint }]} />
      <View>
        <Text style={[styles.statusText, { color: tint }]} testID="onboarding_help_online_offline">
          {translate(isOpen ? 'onboarding_help_online' : 'onboarding_help_offline')}
        </Text>
        <Text style={styles.availability} testID="onboarding_help_online_dispo_not_disp">
          {translate(isOpen ? 'onboarding_help_online_dispo' : 'onboarding_help_offline_not_dispo')}
        </Text>
      </View>
    </View>
  );
}

/**
 * The badge stands beside the clipped agent view, not inside it, because that view's hidden
 * overflow would cut the badge off at the circle. Its box measures 24: the online drawing of 20
 * leaves 2 free on each side, while the offline one of 28 is centred and reaches 2 beyond each
 * side.
 */
function Agent({ isOpen }: { isOpen: boolean }) {
  return (
    <View style={[styles.holder, !isOpen && styles.closedHolder]}>
      <View style={styles.agent}>
        <AgentIcon
          width={scale(72)}
          height={scale(72)}
          color={isOpen ? color.forestGreen : color.lightSilver}
          style={styles.shoulders}
        />
      </View>
      <View style={styles.badge}>
        {isOpen ? (
          <OnlineBadge width={scale(20)} height={scale(20)} />
        ) : (
          <OfflineBadge width={scale(28)} height={scale(28)} />
        )}
      </View>
    </View>
  );
}

/**
 * While the line is closed the button stays in place but is disabled, so phoneDialer can't be
 * reached from it. The label then turns grey and the icon a lighter silver, so the tint serves the
 * label alone.
 */
function CallButton({ isOpen }: { isOpen: boolean }) {
  const tint = isOpen ? color.white : color.grey;
  return (
    <Touchable
      disabled={!isOpen}
      onPress={() => phoneDialer(helpAgentNumbers.phone1)}
      style={[styles.button, !isOpen && styles.closedButton]}
      testID="onboarding_help_call_line_1_button"
    >
      <Icon name="phone" size={scale(20)} color={isOpen ? color.white : color.lightSilver} />
      <Text style={[styles.buttonText, { color: tint }]} testID="onboarding_help_call_line_1_label">
        {translate('onboarding_help_call_button')}
      </Text>
    </Touchable>
  );
}

/**
 * Shared by the ring's width, height and radius: half of it as the radius makes the square a
 * circle, so the three must change together.
 */
const holder = scale(92);

/**
 * The card has no padding at its sides, which lets the status bar and the grey band touch its
 * edges. The hours and the button therefore bring their own side margin of 16.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    paddingVertical: verticalScale(20),
    borderRadius: scale(16),
    backgroundColor: color.white,
    boxShadow: `0 ${scale(4)}px ${scale(20)}px ${color.blackWith10Opacity}`,
  },
  status: { flexDirection: 'row', gap: scale(14) },
  statusBar: {
    width: scale(4),
    borderTopEndRadius: scale(4),
    borderBottomEndRadius: scale(4),
  },
  statusText: {
    ...font.semiBold,
    fontSize: scale(16),
    lineHeight: scale(22),
  },
  availability: {
    ...text.smallParagraph,
    lineHeight: scale(19),
  },
  holder: {
    alignSelf: 'center',
    width: holder,
    height: holder,
    marginVertical: verticalScale(16),
    borderWidth: scale(2),
    borderRadius: holder / 2,
    borderColor: color.forestGreen,
  },
  closedHolder: { borderColor: color.lightSilver, backgroundColor: color.gallery },
  agent: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderRadius: holder / 2,
    overflow: 'hidden',
  },
  // They end at the ring.
  shoulders: { marginBottom: -scale(3) },
  badge: {
    position: 'absolute',
    top: 0,
    end: 0,
    width: scale(24),
    height: scale(24),
    alignItems: 'center',
    justifyContent: 'center',
  },
  band: { paddingVertical: scale(10), backgroundColor: color.wildSand },
  bandText: {
    textAlign: 'center',
    ...font.semiBold,
    fontSize: scale(17),
    color: color.greyishBrown,
  },
  hours: { marginHorizontal: scale(16), marginVertical: scale(20), gap: scale(14) },
  hoursText: {
    textAlign: 'center',
    ...text.smallSoftParagraph,
    lineHeight: scale(21),
  },
  hour: { ...font.semiBold, color: color.black },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(10),
    minHeight: scale(48),
    marginHorizontal: scale(16),
    borderWidth: 1,
    borderRadius: scale(13),
    borderColor: color.forestGreen,
    backgroundColor: color.forestGreen,
  },
  closedButton: { borderColor: color.lightSilver, backgroundColor: color.wildSand },
  buttonText: { ...font.bold, fontSize: scale(17) },
});
