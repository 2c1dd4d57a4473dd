/*
 * Draws the scrolling body of the biometric settings: a heading and its text, the row with the
 * switch, and a warning. It keeps no state: the position comes in as `isSwitch`, and a press goes
 * straight out through `onPressSwitch`, so the switch moves only when the owner passes a new
 * value.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BiometricIdIcon } from '../../../assets/startup/BiometricIdIcon';
import { translate } from '../../../core/i18n/translate';
import { biometricId } from '../../../core/services/biometricId';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { Icon } from '../../../ui/icon/Icon';
import { Switch } from '../kit/Switch';

/**
 * `isChanging` blocks the switch while a change is being carried out, so that a second press can't
 * reverse the position that the first one is still working on.
 */
type Props = { isSwitch: boolean; onPressSwitch: () => void; isChanging: boolean };

/**
 * The bottom inset is added to the content's padding rather than to the scroll view's own, so the
 * content can pass under the system's bar while scrolling and still end clear of it.
 */
export function BiometricSettings(props: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, { paddingBottom: bottom + verticalScale(24) }]}
    >
      <Text role="heading" style={styles.title}>
        {translate('biometrics_settings_top_text')}
      </Text>
      <Text style={styles.text}>{translate('biometrics_settings_top_text_message')}</Text>
      <SwitchRow {...props} />
      <Warning />
    </ScrollView>
  );
}

/**
 * The text names what a press would do, not how things stand: with `isSwitch` true it offers
 * deactivation. The switch's own label stays the same in both positions, since its checked state
 * already tells them apart.
 */
function SwitchRow({ isSwitch, onPressSwitch, isChanging }: Props) {
  return (
    <View style={styles.row}>
      <BiometricIdIcon
        typeID={biometricId.faceAndTouchID}
        width={scale(32)}
        height={scale(36)}
        color={color.forestGreen}
      />
      <Text style={styles.action}>
        {translate(
          isSwitch
            ? 'biometrics_settings_desactivate_text_message'
            : 'biometrics_settings_activate_text_message',
        )}
      </Text>
      <Switch
        isSelected={isSwitch}
        onPress={onPressSwitch}
        disabled={isChanging}
        accessibilityLabel={translate('biometrics_settings_top_text')}
      />
    </View>
  );
}

/**
 * Takes no props, so it reads the same whether biometric login is on or off.
 */
const Warning = () => (
  <View style={styles.warning}>
    <View style={styles.warningTop}>
      <Icon name="information-outline" size={scale(22)} color={color.yellow} />
      <Text role="heading" style={styles.warningTitle}>
        {translate('biometrics_settings_impoertent_text_title')}
      </Text>
    </View>
    <Text style={styles.text}>{translate('biometrics_settings_impoertent_text_message')}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: verticalScale(18), padding: scale(20), paddingTop: verticalScale(26) },
  title: {
    paddingBottom: verticalScale(10),
    borderBottomWidth: 1,
    borderBottomColor: color.alto,
    ...font.semiBold,
    fontSize: scale(15),
    textTransform: 'uppercase',
    color: color.catalinaBlue,
  },
  text: {
    ...text.softParagraph,
    lineHeight: scale(22),
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(14),
    // Room for the longer of its two texts: nothing moves when the switch does.
    minHeight: scale(94),
    padding: scale(16),
    borderWidth: 1,
    borderColor: color.alto,
    borderRadius: scale(12),
  },
  action: {
    flex: 1,
    ...font.medium,
    fontSize: scale(15),
    lineHeight: scale(20),
    color: color.mineShaft,
  },
  warning: {
    gap: verticalScale(10),
    padding: scale(16),
    borderRadius: scale(12),
    backgroundColor: color.yellowWith20Opacity,
  },
  warningTop: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  warningTitle: {
    ...font.semiBold,
    fontSize: scale(16),
    color: color.yellow,
  },
});
