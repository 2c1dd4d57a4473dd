/*
 * Shows the three steps of a password reset on one screen and ends with a success message.
 * `useForgottenPassword` holds the state and the calls; `PasswordReset` picks the view by `step`
 * and wires it to them. The code and password views also serve the sign-up, so they get their
 * texts and handlers from here.
 */
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { translate } from '../../../core/i18n/translate';
import { useRequests } from '../../../core/requests/useRequests';
import { maintenanceModuleNames } from '../../../core/services/maintenanceModuleNames';
import { ModuleGate } from '../../../shared/maintenance/ModuleGate';
import { SuccessAlert } from '../../../ui/popups/SuccessAlert';
import { OtpStep } from '../kit/code/OtpStep';
import { ConfirmPasswordSheet } from '../kit/newPassword/ConfirmPasswordSheet';
import { NewPasswordForm } from '../kit/newPassword/NewPasswordForm';
import { AccountPage } from '../kit/page/AccountPage';
import { FirstStepPhoneForm } from './FirstStepPhoneForm';
import { type ResetProps, type ResetStep, useForgottenPassword } from './useForgottenPassword';

/** Where a member who can't log in gets a new password. */
export const ForgetedPasswordScreen = (props: ResetProps) => (
  <ModuleGate module={maintenanceModuleNames.forgetMdp} componentId={props.componentId}>
    <PasswordReset {...props} />
  </ModuleGate>
);

/**
 * Typed over `ResetStep`, so a new step without a bar does not compile. 'code' lights bar 2 of 3.
 */
const barOf: Record<ResetStep, number> = { phone: 1, code: 2, password: 3 };

/**
 * The two ways back must not be swapped: the arrow takes `onGoBackClick`, which clears the code
 * when it leaves that step, and the phone's button takes the plain `goBack`.
 */
function PasswordReset(props: ResetProps) {
  const requests = useRequests();
  // The rest stays together as `reset`. The hook's own methods use no `this`, so they can be
  // handed on as bare functions.
  const { step, form, ...reset } = useForgottenPassword(props, requests);
  // The step tests exclude each other, so one view is mounted at a time. The alert stands outside
  // them: after success `step` is still 'password', and the alert has a flag of its own. Its text
  // follows `isRemoveLoginCredentials`: true picks the key that begins with 'biometrics'.
  return (
    <AccountPage
      componentId={props.componentId}
      requests={requests}
      step={step}
      bars={{ count: 3, step: barOf[step] }}
      onBack={reset.onGoBackClick}
      onPhoneBack={reset.goBack}
    >
      {step === 'phone' && (
        <FirstStepPhoneForm
          phoneNumber={form.phoneNumber}
          inputError={reset.inputError.phoneNumber}
          onChange={(phoneNumber) => reset.onChange('phoneNumber', phoneNumber)}
          onButtonTap={reset.sendCode}
          isReady={reset.canSend}
        />
      )}
      {step === 'code' && (
        <OtpStep
          {...reset.otp}
          title="forgot_password_second_step_oto_title"
          phoneNumber={form.phoneNumber}
          helpEvent={AnalyticsTags.forgotPasswordNeedHelp}
        />
      )}
      {step === 'password' && (
        <NewPasswordForm
          password={reset.password}
          texts={passwordTexts}
          help={ConfirmPasswordSheet}
          onConfirm={reset.finalizePwdResetingApi}
        />
      )}
      <SuccessAlert
        show={reset.success.isShown}
        title={translate('forgot_password_success_pop_up_title')}
        text={translate(
          reset.success.isRemoveLoginCredentials
            ? 'biometrics_forgot_password_success_pop_up_text_info'
            : 'forgot_password_success_pop_up_text_info',
          form.phoneNumber,
        )}
        button={translate('forgot_password_success_pop_up_button')}
        onPress={reset.finish}
        testID="forgot_password_success_pop_up"
      />
    </AccountPage>
  );
}

/**
 * The last two keys are those of the sign-up, so a new wording shows in both places. `as const`
 * keeps the keys as literals instead of plain strings.
 */
const passwordTexts = {
  title: 'forgot_password_third_step_title',
  subtitle: 'forgot_password_third_step_subtitle',
  password: 'forgot_password_third_step_pwd_label',
  confirmation: 'sign_up_forth_step_confirm_password',
  button: 'registration_confirm_datepicker',
} as const;
