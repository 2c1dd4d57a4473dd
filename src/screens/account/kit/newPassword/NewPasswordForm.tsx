/*
 * Draws the step where a new password is typed twice, but keeps none of what is typed. The texts,
 * their masks and their messages live in the `password` object from useNewPassword: both fields
 * read from its form and write back through its onChange. The button and the submit of the second
 * field end in the same confirm, which passes the password on only once the rules are met.
 */
import { type Ref, useRef } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { InputTypes } from '../../../../ui/inputs/InputTypes';
import { ZaziDorivInput } from '../../../../ui/inputs/ZaziDorivInput';
import { StyledText } from '../../../../ui/styledText/StyledText';
import { FormStep } from '../page/FormStep';
import type { HelpSheet } from '../page/StepCard';
import type { NewPassword } from './useNewPassword';

type Props = {
  password: NewPassword;
  texts: {
    title: TextKey;
    subtitle: TextKey;
    password: TextKey;
    confirmation: TextKey;
    button: TextKey;
  };
  /** The rules, at length. */
  help: HelpSheet;
  /** Receives a password that keeps the rules. */
  onConfirm: (password: string) => void;
};

/** Where a new password is typed, twice. */
export function NewPasswordForm({ password, texts, help, onConfirm }: Props) {
  // Lets the submit of the first field move the focus to the second. It is null until that field
  // has mounted, hence the optional call.
  const confirmation = useRef<TextInputInstance>(null);
  // Can run while a field is still null, since isReady only colours the button. password.confirm
  // then checks the rules, and onConfirm isn't called unless they pass.
  const confirm = () => password.confirm(onConfirm);
  return (
    <FormStep
      title={texts.title}
      text={texts.subtitle}
      help={help}
      button={texts.button}
      isReady={password.isReady}
      onPress={confirm}
      ids={ids}
    >
      <PasswordField
        password={password}
        names={['passwordValue', 'showPassword']}
        label={texts.password}
        onSubmit={() => confirmation.current?.focus()}
        accessibilityLabel="sign_up_forth_step_password"
      />
      <PasswordField
        password={password}
        names={['confirmPasswordValue', 'showConfirmPassword']}
        label={texts.confirmation}
        inputRef={confirmation}
        onSubmit={confirm}
        accessibilityLabel="sign_up_forth_step_confirm_password"
      />
      <StyledText
        text={translate('forgot_password_helper_text')}
        tagStyles={{ star: { color: color.red } }}
        style={styles.rules}
        testID="forgot_password_helper_text"
      />
    </FormStep>
  );
}

type FieldProps = {
  password: NewPassword;
  /** Of its text, and of what masks it. */
  names: ['passwordValue', 'showPassword'] | ['confirmPasswordValue', 'showConfirmPassword'];
  label: TextKey;
  /**
   * Given for the second field alone, the one that receives focus from the other.
   */
  inputRef?: Ref<TextInputInstance>;
  onSubmit: () => void;
  accessibilityLabel: string;
};

/**
 * The pair in `names` picks two keys of the same form, so one component serves both fields. A mask
 * starts as true; the first toggle writes !true, which is false, and the text shows. The remaining
 * props are spread last and reach the input as they are.
 */
function PasswordField({ password, names: [text, mask], label, ...field }: FieldProps) {
  const { form, inputError, onChange } = password;
  return (
    <ZaziDorivInput
      type={InputTypes.password}
      isNew
      label={translate(label)}
      value={form[text]}
      onChange={(typed) => onChange(text, typed)}
      showInputValue={form[mask]}
      showInputText={() => onChange(mask, !form[mask])}
      inputError={inputError[text]}
      errorAccessibilityLabel={`${field.accessibilityLabel}_error`}
      {...field}
    />
  );
}

/** The same in every flow. */
const ids = {
  title: 'sign_up_forth_step_title',
  text: 'sign_up_forth_step_subtitle',
  info: 'sign_up_forth_step_info_icon',
  button: 'registration_confirm_button',
  label: 'registration_confirm_label',
};

const styles = StyleSheet.create({
  rules: { ...font.medium, fontSize: scale(12), lineHeight: scale(17), color: color.emperor },
});
