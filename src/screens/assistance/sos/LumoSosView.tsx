/*
 * Explains the assistance in a bordered card and offers, below it, a link to the conditions for
 * having it. The accordion's rows come from sosServicesList, and each row brings its own analytics
 * event, which the press handler fires. Eligibility owns its sheet and opens it through a ref, so
 * the page around it has no part in that. The outer fragment adds no view: card and link become
 * separate children of the page's scrolling content and take its gap.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { HeartbeatIcon } from '../../../assets/assistance/HeartbeatIcon';
import { MedicalCarePicture } from '../../../assets/assistance/MedicalCarePicture';
import { LogoIcon } from '../../../assets/brand/LogoIcon';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { Touchable } from '../../../ui/buttons/Touchable';
import { InfoSheet } from '../../../ui/infoSheet/InfoSheet';
import { StyledText } from '../../../ui/styledText/StyledText';
import { Accordion } from '../kit/Accordion';
import { sosServicesList } from './sosServicesList';

/** What the assistance is, and for whom. */
export const LumoSosView = () => (
  <>
    <View style={styles.card}>
      <LogoIcon width={scale(120)} height={scale(46)} />
      <StyledText
        text={translate('lumo_sos_page_description')}
        tagStyles={tagStyles}
        style={styles.description}
      />
      <View style={styles.pictures}>
        <MedicalCarePicture width={scale(220)} height={scale(220)} />
        <View style={styles.heartbeat}>
          <HeartbeatIcon width={scale(40)} height={scale(40)} />
        </View>
      </View>
      <Text role="heading" style={styles.label}>
        {translate('lumo_sos_services_label')}
      </Text>
      <Divider height={1} color={color.alto} />
      <Accordion rows={sosServicesList} onPress={({ event }) => fireTag(event)} />
    </View>
    <Eligibility />
  </>
);

/** Not every member can have these services. */
function Eligibility() {
  // The handle is null until the sheet has mounted, hence the optional call in the press handler.
  const conditions = useRef<BottomSheetHandle>(null);
  return (
    <>
      <Touchable
        onPress={() => {
          // Fired on each press, before the sheet is asked to open, so repeated presses are
          // reported again.
          fireTag(AnalyticsTags.lumoSosEligibility);
          conditions.current?.open();
        }}
        style={styles.link}
      >
        <StyledText
          text={translate('lumo_sos_more_infos')}
          tagStyles={tagStyles}
          style={styles.linkText}
        />
      </Touchable>
      <InfoSheet
        ref={conditions}
        title="lumo_sos_info_sheet_title"
        texts={[['text', 'lumo_sos_info_sheet_content']]}
        height={scale(450)}
        button="alert_close"
      />
    </>
  );
}

/**
 * The heartbeat is placed against the pictures box, not the card: alignSelf shrinks that box to
 * the 220 wide drawing, and the 40 wide icon sits in its top corner on the end side, which changes
 * sides in a right-to-left layout. In description and linkText, lineHeight comes after the spread
 * so that it wins over one in the shared text style.
 */
const styles = StyleSheet.create({
  card: {
    paddingTop: scale(18),
    paddingHorizontal: scale(16),
    paddingBottom: scale(6),
    borderWidth: 1,
    borderColor: color.alto,
    borderRadius: scale(13),
    backgroundColor: color.white,
  },
  description: {
    marginTop: scale(12),
    ...text.label,
    lineHeight: scale(22),
  },
  pictures: { alignSelf: 'flex-end', marginVertical: scale(8) },
  heartbeat: { position: 'absolute', top: 0, end: 0 },
  label: {
    marginBottom: scale(10),
    ...font.semiBold,
    fontSize: scale(15),
    color: color.grey,
  },
  link: { paddingVertical: scale(8) },
  linkText: {
    ...text.detail,
    lineHeight: scale(21),
  },
});

/**
 * One set serves both the description and the eligibility link, so a change here shows in the two
 * texts.
 */
const tagStyles = StyleSheet.create({
  boldText: { ...font.bold },
  knowMore: { ...font.bold, textDecorationLine: 'underline', color: color.flushOrange },
  knowMoreIcon: { color: color.flushOrange },
});
