/*
 * Shows a data protection notice between two lines, and below it a box to tick beside a sentence
 * that opens the legal notice. The consent itself stays with the owner: a press on the box reports
 * the opposite of the value passed in, and the mark changes once the owner passes the new value
 * back.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { navigate, navigationType } from '../../core/navigation/navigate';
import { ScreenNames } from '../../core/navigation/ScreenNames';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';
import { Divider } from '../basics/Divider';
import { reachOf } from '../buttons/reach';
import { TickMark } from '../buttons/TickMark';
import { Touchable } from '../buttons/Touchable';
import { spokenText } from '../styledText/runs';
import { StyledText } from '../styledText/StyledText';

type Props = {
  /** The screen that the legal notice opens over. */
  componentId: string;
  /**
   * Missing counts as not accepted, so a form may start without a value.
   */
  acceptedLegalNotice?: boolean;
  /**
   * The field's name comes first, so that a form can use one setter for several fields.
   */
  onChange: (field: 'acceptedLegalNotice', isAccepted: boolean) => void;
  /** Leaves out the notice on data protection. */
  checkBoxOnly?: boolean;
  /** Opens the notice for people who ask about other products. */
  isProspecting?: boolean;
};

/** The consent of the forms that people fill in without an account. */
export function LegalNoticeAcceptance(props: Props) {
  const { componentId, acceptedLegalNotice = false, onChange, checkBoxOnly = false } = props;
  // Other callers send no parameters at all, rather than a false flag.
  const notice = props.isProspecting ? { isProspecting: true } : undefined;
  // Box and sentence are two separate tap areas: opening the notice to read it does not accept it.
  // The box has no text of its own, so it is read out with the words of the sentence.
  return (
    <View style={styles.block}>
      {!checkBoxOnly && (
        <View style={styles.notice}>
          <Divider height={scale(1)} color={color.alto} />
          <StyledText
            text={translate('legal_notice_acceptance_title')}
            style={styles.text}
            tagStyles={tags}
          />
          <Divider height={scale(1)} color={color.alto} />
        </View>
      )}
      <View style={styles.row}>
        <Touchable
          onPress={() => onChange('acceptedLegalNotice', !acceptedLegalNotice)}
          style={reachOf(13)}
          accessibilityRole="checkbox"
          aria-checked={acceptedLegalNotice}
          accessibilityLabel={spokenText(translate('legal_notice_acceptance_description'))}
          testID="check_legal_notice"
        >
          <TickMark role="checkbox" isChecked={acceptedLegalNotice} />
        </Touchable>
        <Touchable
          onPress={() =>
            navigate(navigationType.push, ScreenNames.legalNotice, componentId, notice)
          }
          style={styles.sentence}
          accessibilityRole="link"
          testID="txt_legal_notice"
        >
          <StyledText
            text={translate('legal_notice_acceptance_description')}
            style={styles.text}
            tagStyles={tags}
          />
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The sentence takes the width left beside the box, and a long one wraps there instead of running
 * off the row.
 */
const styles = StyleSheet.create({
  block: { marginTop: scale(16) },
  notice: { gap: scale(12) },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: scale(12) },
  sentence: { flex: 1, marginHorizontal: scale(11) },
  text: { ...font.regular, fontSize: scale(12), color: color.emperor },
});

/**
 * Shared by the notice and the sentence. The underlined style carries its own bold font, so it
 * does not need the other style around it.
 */
const tags = StyleSheet.create({
  bold: { ...font.bold },
  underline: { ...font.bold, textDecorationLine: 'underline', color: color.flushOrange },
});
