/*
 * Draws the first step of the password reset, which asks for the member's phone number. It keeps
 * no state: the value, the fault and the readiness come from the parent, and typing and tapping go
 * back through `onChange` and `onButtonTap`. The constants below the component hold the help sheet
 * and the identifiers of the page's parts.
 */
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { translate } from '../../../core/i18n/translate';
import { scale } from '../../../core/theme/windowDimensions';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { ZaziDorivInput } from '../../../ui/inputs/ZaziDorivInput';
import { FormStep } from '../kit/page/FormStep';
import { NeedHelp } from '../kit/page/NeedHelp';
import type { HelpSheet } from '../kit/page/StepCard';

type Props = {
  /**
   * Null while no number is known. An emptied field is something else: `canSend` of the hook
   * counts '' as filled.
   */
  phoneNumber: string | null;
  inputError?: string | null;
  onChange: (phoneNumber: string) => void;
  /**
   * Passed down whatever `isReady` says, for the button and for the keyboard's submit; the number
   * is checked behind it, not here.
   */
  onButtonTap: () => void;
  /** The button is green. */
  isReady: boolean;
};

/** Asks whose password is forgotten. */
export const FirstStepPhoneForm = ({ phoneNumber, onButtonTap, ...props }: Props) => (
  <>
    <FormStep
      title="forgot_password_first_step_title"
      text="forgot_password_first_step_info"
      help={FirstStepInfoSheet}
      button="forgot_password_send_button"
      isReady={props.isReady}
      onPress={onButtonTap}
      ids={ids}
    >
      <ZaziDorivInput
        type={InputTypes.defaultInput}
        isPhoneNumber
        autoComplete="username"
        label={translate('sign_up_account_creation_title_phone_label')}
        placeholder={translate('phone_number_placeholder')}
        value={phoneNumber}
        onChange={props.onChange}
        onSubmit={onButtonTap}
        inputError={props.inputError}
        accessibilityLabel="forgot_password_phone_input"
      />
    </FormStep>
    <NeedHelp event={AnalyticsTags.forgotPasswordNeedHelp} ids={helpIds} />
  </>
);

/**
 * The keys under `ids` are text keys, such as the title above, and the values are names special to
 * this page. Declared after the component, which works because it is read at render.
 */
const FirstStepInfoSheet: HelpSheet = {
  title: 'sign_up_account_creation_info_sheet_title',
  texts: [
    ['heading', 'forgot_password_first_step_info_infosheet_option'],
    ['text', 'forgot_password_first_step_info_infosheet_info'],
  ],
  height: scale(426),
  ids: {
    sign_up_account_creation_info_sheet_title: 'forgot_password_first_step_info_infosheet_title',
    pec_messing_doc_rbsheet_button: 'forgot_password_first_step_info_infosheet_button',
    pec_messing_doc_rbsheet_button_text: 'forgot_password_first_step_info_infosheet_button_label',
  },
};

/**
 * The string under `button` is also the translation key of the button, but the two uses are
 * separate: renaming one does not rename the other.
 */
const ids = {
  info: 'forgot_password_first_info_icon',
  button: 'forgot_password_send_button',
  label: 'forgot_password_send_button_text',
};

/**
 * Apart from `ids` because both objects have a `label`.
 */
const helpIds = {
  text: 'forgot_password_send_need_help',
  link: 'forgot_password_send_contact_us_button',
  label: 'forgot_password_send_contact_us_text',
};
