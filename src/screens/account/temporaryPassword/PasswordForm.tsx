/*
 * Draws the two password fields, the rules beneath them and the button, and keeps no form state of
 * its own. Values, errors and the two visibility flags come from `password`, and each edit goes
 * back through its `onChange`, so the fields show what the hook holds. The submit key leads from
 * the first field to the second, and from there to the same handler as the button.
 */
import { useRef } from 'react';
import { StyleSheet, Text, type TextInputInstance, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { LHInputs } from '../../../ui/inputs/LHInputs';
import { StyledText } from '../../../ui/styledText/StyledText';
import { ConfirmPasswordSheet } from '../kit/newPassword/ConfirmPasswordSheet';
import type { NewPassword } from '../kit/newPassword/useNewPassword';
import { StepButton } from '../kit/page/StepButton';
import { StepCard } from '../kit/page/StepCard';
import { StepTitle } from '../kit/page/StepTitle';

/**
 * `onButtonTap` is reached in two ways: by the button, which is told `isReady`, and by the submit
 * key of the second field, which doesn't look at it. The handler therefore can't take a ready form
 * for granted.
 */
type Props = { password: NewPassword; onButtonTap: () => void };

/** Where the new password is typed, twice. */
export function PasswordForm({ password, onButtonTap }: Props) {
  // Text and flags share one `onChange`, told apart by the field's name: typing passes a string,
  // while the eye passes the opposite of the current flag, so `showPassword` goes from false to
  // true and back. The two fields are shown or hidden independently.
  const { form, inputError, onChange } = password;
  // Lets the submit key of the first field move the focus to the second; while that isn't mounted,
  // `?.` makes it do nothing.
  const confirmation = useRef<TextInputInstance>(null);
  return (
    <View style={styles.form}>
      <View style={styles.head}>
        <StepTitle
          text={translate('change_temporary_password_page_title')}
          tagStyles={{ green: { color: color.forestGreen } }}
          style={styles.title}
        />
        <Text style={styles.text}>{translate('change_temporary_password_page_sub_title')}</Text>
      </View>
      <StepCard help={rules} style={styles.card}>
        <LHInputs
          type={InputTypes.password}
          isNew
          label={translate('change_temporary_password_create_password')}
          value={form.passwordValue}
          onChange={(text) => onChange('passwordValue', text)}
          onSubmitEditing={() => confirmation.current?.focus()}
          showInputValue={form.showPassword}
          showInputText={() => onChange('showPassword', !form.showPassword)}
          inputError={inputError.passwordValue}
        />
        <LHInputs
          type={InputTypes.password}
          isNew
          inputRef={confirmation}
          label={translate('change_temporary_password_confirm_password')}
          value={form.confirmPasswordValue}
          onChange={(text) => onChange('confirmPasswordValue', text)}
          onSubmitEditing={onButtonTap}
          showInputValue={form.showConfirmPassword}
          showInputText={() => onChange('showConfirmPassword', !form.showConfirmPassword)}
          inputError={inputError.confirmPasswordValue}
        />
        <Divider height={1} color={color.alto} />
        <StyledText
          text={translate('change_temporary_password_helper_text')}
          tagStyles={{ orange: styles.orange }}
          style={styles.rules}
        />
      </StepCard>
      <StepButton
        label={translate('registration_confirm_datepicker')}
        isReady={password.isReady}
        onPress={onButtonTap}
        isPlain
      />
    </View>
  );
}

/**
 * A copy with its own height, so the shared sheet stays as it is for others. The height must come
 * after the spread, or the sheet's own would win if it has one.
 */
const rules = { ...ConfirmPasswordSheet, height: scale(320) };

const styles = StyleSheet.create({
  form: { gap: verticalScale(18) },
  head: { gap: verticalScale(8) },
  title: { color: color.mineShaft },
  text: { ...text.softParagraph, lineHeight: scale(21) },
  card: { gap: scale(16), borderWidth: 1, borderColor: color.alto },
  rules: { ...font.medium, fontSize: scale(13), lineHeight: scale(18), color: color.emperor },
  orange: { ...font.bold, color: color.flushOrange },
});
