/*
 * Lets a logged-in member set a new password, behind a gate for the module's maintenance.
 * useChangePassword supplies the form state and the request; NewPasswordForm collects the password
 * and passes it to that request once the rules are met. When the hook reports a change,
 * AfterChange appears.
 */
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { useRequests } from '../../../core/requests/useRequests';
import { maintenanceModuleNames } from '../../../core/services/maintenanceModuleNames';
import { verticalScale } from '../../../core/theme/windowDimensions';
import { ModuleGate } from '../../../shared/maintenance/ModuleGate';
import { AfterChange } from '../kit/change/AfterChange';
import { passwordChange } from '../kit/change/passwordChange';
import { NewPasswordForm } from '../kit/newPassword/NewPasswordForm';
import { AccountPage } from '../kit/page/AccountPage';
import type { HelpSheet } from '../kit/page/StepCard';
import { useChangePassword } from './useChangePassword';

/** Where a member who is logged in changes his password. */
export const ChangePasswordScreen = ({ componentId }: ScreenProps) => (
  <ModuleGate module={maintenanceModuleNames.editMdp} componentId={componentId}>
    <PasswordChange componentId={componentId} />
  </ModuleGate>
);

/**
 * A component of its own, so that its hooks run only when it is rendered inside the gate. The
 * phone's back button falls back to the page's pop, the same as the arrow.
 */
function PasswordChange({ componentId }: { componentId: string }) {
  const requests = useRequests();
  const { password, changed, passwordChangeRequestApi } = useChangePassword(requests);
  return (
    <AccountPage componentId={componentId} requests={requests} onBack={() => pop(componentId)}>
      <NewPasswordForm
        password={password}
        texts={texts}
        help={InfoSheet}
        onConfirm={passwordChangeRequestApi}
      />
      {changed && <AfterChange {...passwordChange} {...changed} />}
    </AccountPage>
  );
}

/**
 * `as const` keeps the keys as literal types; otherwise they would widen to string.
 */
const texts = {
  title: 'change_password_title',
  subtitle: 'change_password_description',
  password: 'change_password_new_password_input',
  confirmation: 'change_password_retap_new_password_input',
  button: 'forgot_password_send_button',
} as const;

const InfoSheet: HelpSheet = {
  title: 'sign_up_account_creation_info_sheet_title',
  texts: [['text', 'change_password_first_step_info_infosheet_info']],
  height: verticalScale(426),
};
