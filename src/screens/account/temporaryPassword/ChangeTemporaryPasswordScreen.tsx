/*
 * Joins the hook that does the work to the form that shows it. A tap runs `change.confirm`, which
 * hands the new password on to be sent; success opens the popup, and its button runs
 * `change.finish`, which closes the popup, pops the screen and calls `refresh` if there is one.
 */
import { translate } from '../../../core/i18n/translate';
import { pop } from '../../../core/navigation/navigate';
import { useRequests } from '../../../core/requests/useRequests';
import { SuccessAlert } from '../../../ui/popups/SuccessAlert';
import { AccountPage } from '../kit/page/AccountPage';
import { PoliticsView } from '../kit/page/PoliticsView';
import { PasswordForm } from './PasswordForm';
import { type TemporaryPasswordProps, useTemporaryPassword } from './useTemporaryPassword';

/** Where a member who has logged in with a temporary password chooses his own. */
export function ChangeTemporaryPasswordScreen(props: TemporaryPasswordProps) {
  const { componentId } = props;
  // The hook sends through this object and `AccountPage` is given the same one, so both must share
  // a single instance.
  const requests = useRequests();
  const change = useTemporaryPassword(props, requests);
  return (
    <AccountPage
      componentId={componentId}
      requests={requests}
      onBack={() => pop(componentId)}
      foot={<PoliticsView />}
    >
      <PasswordForm password={change.password} onButtonTap={change.confirm} />
      <SuccessAlert
        show={change.showSccessPopUp}
        title={translate('change_temporary_password_success_pop_up_title')}
        text={translate('change_temporary_password_success_pop_up_description')}
        button={translate('change_temporary_password_success_pop_up_button')}
        onPress={change.finish}
      />
    </AccountPage>
  );
}
