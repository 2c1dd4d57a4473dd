/*
 * Draws the closing page of a flow: a welcome, a box that mentions the member's phone number, and
 * a button. It keeps no state and makes no request; where the button leads is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { MarkIcon } from '../../../../assets/account/MarkIcon';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale, verticalScale } from '../../../../core/theme/windowDimensions';
import { GreenButton } from '../../../../ui/buttons/GreenButton';
import { StyledText } from '../../../../ui/styledText/StyledText';
import { StepTitle } from '../page/StepTitle';

type Props = {
  /**
   * Filled into whichever of the two wordings `singUpPath` picks, so both take the same single
   * value.
   */
  phoneNumber: string | null;
  /**
   * Called on each tap, with nothing here to hold back a second one while the first is still being
   * dealt with.
   */
  homeAccess: () => void;
  /** For a new member; the others only have a new login. */
  singUpPath?: boolean;
};

/** Welcomes a member who has just got his login. */
export const RecapStep = ({ phoneNumber, homeAccess, singUpPath = false }: Props) => (
  <View style={styles.step}>
    <View style={styles.icon} testID="sign_up_recap_welcom_image">
      <MarkIcon width={scale(50)} height={scale(50)} />
    </View>
    <StepTitle
      text={translate('sign_up_recap_welcom_text')}
      style={styles.title}
      testID="sign_up_recap_welcom_text"
    />
    <View style={styles.box}>
      <StyledText
        text={translate(
          singUpPath ? 'sign_up_recap_path_info_text' : 'sign_up_recap_info_text',
          phoneNumber,
        )}
        tagStyles={tags}
        style={styles.text}
        testID="sign_up_recap_info_text"
      />
    </View>
    <GreenButton
      title={translate('mail_validation_access_button')}
      onPress={homeAccess}
      testID="mail_validation_access"
      titleID="mail_validation_access_button_text"
    />
  </View>
);

/**
 * `flexGrow` lets the step fill the free height of its container, and only then does
 * `justifyContent` have room to centre anything.
 */
const styles = StyleSheet.create({
  step: { flexGrow: 1, justifyContent: 'center', gap: verticalScale(24) },
  icon: { alignItems: 'center' },
  title: { textAlign: 'center', color: color.mineShaft },
  box: { padding: scale(18), borderRadius: scale(16), backgroundColor: color.concrete },
  text: { ...text.softParagraph, lineHeight: scale(22) },
});

/**
 * Sets the marked part of the text off from the softer paragraph style around it.
 */
const tags = StyleSheet.create({ value: { ...font.bold, color: color.forestGreen } });
