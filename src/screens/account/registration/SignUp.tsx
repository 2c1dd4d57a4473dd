/*
 * Leads a person through the sign-up on one screen, from identifying himself to the welcome.
 * `Registration` owns the requests and the `useSignUp` state; the page frame and `StepToRender`
 * both follow its `step`. The views report back through the callbacks of that state, and a new
 * `step` then changes view and bars together. The state sits above the switch, so what was typed
 * outlives the view that took it.
 */
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { translate } from '../../../core/i18n/translate';
import type { ScreenProps } from '../../../core/navigation/navigate';
import { useSwipeBack } from '../../../core/navigation/useSwipeBack';
import { useRequests } from '../../../core/requests/useRequests';
import { maintenanceModuleNames } from '../../../core/services/maintenanceModuleNames';
import { AppManager } from '../../../core/session/AppManager';
import { ModuleGate } from '../../../shared/maintenance/ModuleGate';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { ZaziDorivInput } from '../../../ui/inputs/ZaziDorivInput';
import { OtpStep } from '../kit/code/OtpStep';
import { AccountCreation } from '../kit/joining/AccountCreation';
import { RecapStep } from '../kit/joining/RecapStep';
import { ConfirmPasswordSheet } from '../kit/newPassword/ConfirmPasswordSheet';
import { NewPasswordForm } from '../kit/newPassword/NewPasswordForm';
import { AccountPage } from '../kit/page/AccountPage';
import { AlternativeOption } from './AlternativeOption';
import { PrincipalOption } from './PrincipalOption';
import { type SignUpState, type SignUpStep, useSignUp } from './useSignUp';

type Props = { componentId: string };

/** Where an insured person gets an account. */
export const SignUp = ({ componentId }: ScreenProps) => (
  <ModuleGate module={maintenanceModuleNames.createAccount} componentId={componentId}>
    <Registration componentId={componentId} />
  </ModuleGate>
);

/** The bars that are lit; none at the welcome. */
const barOf: Record<SignUpStep, number> = {
  identity: 1,
  alternative: 1,
  contact: 2,
  code: 3,
  password: 4,
  welcome: 0,
};

/**
 * Mounted inside the gate, so the hooks below start when the gate renders its children.
 */
function Registration({ componentId }: Props) {
  // The same object goes to the hook that sends and to the page around it, so both work with one
  // set of requests.
  const requests = useRequests();
  const signUp = useSignUp(componentId, requests);
  // Drives more than the view: 'identity' and 'alternative' both have bar 1, so `fromSignUp` is
  // true for them and false from 'contact' on.
  const { step } = signUp;
  // At the welcome the account exists: the bars and the arrow go, and the phone's own back button
  // logs out instead of returning to a form already spent.
  const isOver = step === 'welcome';
  // Gets false at the welcome, where there is no step to go back to.
  useSwipeBack(!isOver);
  return (
    <AccountPage
      componentId={componentId}
      requests={requests}
      step={step}
      bars={isOver ? undefined : { count: 4, step: barOf[step] }}
      onBack={isOver ? undefined : signUp.onGoBackClick}
      // The login screen below still shows whom it knew before.
      onPhoneBack={isOver ? () => void AppManager.logOut() : undefined}
      fromSignUp={barOf[step] === 1}
      alertId="error_signup"
    >
      <StepToRender signUp={signUp} componentId={componentId} />
    </AccountPage>
  );
}

/**
 * The switch covers the six values of `SignUpStep`. A seventh needs a case here, a bar in `barOf`
 * and, if the arrow should lead out of it, an entry in `stepBefore`.
 */
function StepToRender({ signUp, componentId }: Props & { signUp: SignUpState }) {
  const { form, inputError, onChange } = signUp;
  switch (signUp.step) {
    case 'identity':
      return <PrincipalOption signUp={signUp} componentId={componentId} />;
    case 'alternative':
      return <AlternativeOption signUp={signUp} componentId={componentId} />;
    case 'contact':
      // `isReady` looks for null alone, so a field emptied to '' still counts as ready; `sendCode`
      // then applies the rules. `newCin` may arrive filled with the card typed in the step before.
      return (
        <AccountCreation
          title="sign_up_account_creation_title"
          description="sign_up_account_creation_subtitle"
          form={form}
          inputError={inputError}
          onChange={onChange}
          onButtonTap={signUp.sendCode}
          isReady={form.phoneNumber !== null && form.newCin !== null}
        >
          <ZaziDorivInput
            type={InputTypes.defaultInput}
            label={translate('sign_up_account_creation_title_cin_label')}
            value={form.newCin}
            onChange={(text) => onChange('newCin', text)}
            inputError={inputError.newCin}
            accessibilityLabel="sign_up_account_creation_input_cin"
            errorAccessibilityLabel="sign_up_account_creation_title_cin_error"
          />
        </AccountCreation>
      );
    // The spread comes first, so the props written after it win over one of the same name.
    case 'code':
      return (
        <OtpStep
          {...signUp.otp}
          title="sign-up-third-step-title"
          phoneNumber={form.phoneNumber}
          helpEvent={AnalyticsTags.needhelp}
        />
      );
    // The hook keeps `signUp.password`, because `enter` still reads the typed password at the
    // welcome.
    case 'password':
      return (
        <NewPasswordForm
          password={signUp.password}
          texts={passwordTexts}
          help={ConfirmPasswordSheet}
          onConfirm={signUp.finalizeRegistrationApi}
        />
      );
    case 'welcome':
      return <RecapStep phoneNumber={form.phoneNumber} homeAccess={signUp.enter} singUpPath />;
  }
}

/**
 * The confirmation and button keys also serve the reset of a forgotten password, so a new wording
 * shows there too.
 */
const passwordTexts = {
  title: 'sign_up_forth_step_title',
  subtitle: 'sign_up_forth_step_subtitle',
  password: 'sign_up_forth_step_create_password',
  confirmation: 'sign_up_forth_step_confirm_password',
  button: 'registration_confirm_datepicker',
} as const;
