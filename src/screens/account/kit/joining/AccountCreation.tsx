/*
 * Draws the form for a phone number and an e-mail address, and leaves values, errors and checks to
 * its caller. Each keystroke goes up through `onChange` and comes back as a new `form`; the errors
 * come down beside it, one for each field.
 */
import type { ReactNode } from 'react';
import type { InputError } from '../../../../core/forms/useForm';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { scale } from '../../../../core/theme/windowDimensions';
import { InputTypes } from '../../../../ui/inputs/InputTypes';
import { ZaziDorivInput } from '../../../../ui/inputs/ZaziDorivInput';
import { FormStep } from '../page/FormStep';
import type { HelpSheet } from '../page/StepCard';
import type { Contact } from './contactRules';

type Props = {
  title: TextKey;
  description: TextKey;
  form: Contact;
  inputError: InputError<Contact>;
  /**
   * The field's name comes first, so one handler serves both inputs.
   */
  onChange: (field: keyof Contact, value: string) => void;
  /**
   * Submitting from the e-mail field calls this too, whatever `isReady` says, so the caller has to
   * check the form itself.
   */
  onButtonTap: () => void;
  /** The button looks ready. */
  isReady: boolean;
  /** A field of one flow, between the other two. */
  children?: ReactNode;
};

/** Where a member types the phone number that becomes the login. */
export const AccountCreation = ({ form, inputError, onChange, ...props }: Props) => (
  <FormStep
    title={props.title}
    text={props.description}
    help={SecondStepInfosheet}
    note="sign_up_account_creation_label_text_info"
    button="sign_up_account_creation_button_text"
    isReady={props.isReady}
    onPress={props.onButtonTap}
    ids={ids}
  >
    <ZaziDorivInput
      type={InputTypes.defaultInput}
      isPhoneNumber
      autoComplete="tel"
      keyboardType="number-pad"
      label={translate('sign_up_account_creation_title_phone_label')}
      placeholder={translate('phone_number_placeholder')}
      value={form.phoneNumber}
      onChange={(text) => onChange('phoneNumber', text)}
      inputError={inputError.phoneNumber}
      accessibilityLabel="sign_up_account_creation_input_phone"
      errorAccessibilityLabel="sign_up_account_creation_title_phone_input_error"
    />
    {props.children}
    <ZaziDorivInput
      type={InputTypes.defaultInput}
      isEmail
      autoComplete="email"
      label={translate('sign_up_account_creation_title_email_label')}
      value={form.email}
      onChange={(text) => onChange('email', text)}
      onSubmit={props.onButtonTap}
      inputError={inputError.email}
      accessibilityLabel="sign_up_account_creation_input_email"
      errorAccessibilityLabel="sign_up_account_creation_title_email_label_error"
    />
  </FormStep>
);

/**
 * Holds text keys, not translated texts, so no language is fixed when the module loads. The
 * height, however, is worked out once, at that moment.
 */
const SecondStepInfosheet: HelpSheet = {
  title: 'sign_up_account_creation_info_sheet_title',
  texts: [
    ['heading', 'sign_up_account_creation_info_sheet_first_line'],
    ['text', 'sign_up_account_creation_info_sheet_second_line'],
  ],
  height: scale(476),
  ids: { pec_messing_doc_rbsheet_button_text: 'pec_messing_doc_rbsheet_button_label' },
};

/**
 * Handed whole to `FormStep`; the two inputs get their identifiers separately, as accessibility
 * labels.
 */
const ids = {
  title: 'sign_up_account_creation_title',
  text: 'sign_up_account_creation_subtitle',
  info: 'sign_up_account_creation_info_icon',
  button: 'sign_up_account_creation_btn_send',
};
