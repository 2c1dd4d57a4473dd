/*
 * Puts the steps of the login migration into one AccountPage and shows the one that
 * useUpdateAccount names. The hook owns the form, the code and the moves between steps; this
 * screen only hands its values and callbacks to the views. Leaving early, by the arrow or the
 * phone's back button, logs the member out instead of closing the screen.
 */
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import type { ScreenProps } from '../../../core/navigation/navigate';
import { useSwipeBack } from '../../../core/navigation/useSwipeBack';
import { useRequests } from '../../../core/requests/useRequests';
import { AppManager } from '../../../core/session/AppManager';
import { OtpStep } from '../kit/code/OtpStep';
import { AccountCreation } from '../kit/joining/AccountCreation';
import { RecapStep } from '../kit/joining/RecapStep';
import { AccountPage } from '../kit/page/AccountPage';
import { PoliticsView } from '../kit/page/PoliticsView';
import { UpdateAccountInfo } from './UpdateAccountInfo';
import { useUpdateAccount } from './useUpdateAccount';

type Props = ScreenProps<'updateAccountScreen'>;

/** Leads a member whose login is an e-mail address to a phone number. */
export function UpdateAccountScreen({ componentId, otherData = '' }: Props) {
  // Shared by the hook and the page: what the hook sends here is what blocks the window and fills
  // the alert.
  const requests = useRequests();
  // otherData is taken as the member's current password, which the hook needs again at the end to
  // enter with the new login.
  const { step, form, otp, ...update } = useUpdateAccount(otherData, requests);
  // The privacy notice stands only under the two steps where the number is given and proved.
  const isOnItsWay = step === 'contact' || step === 'code';
  // He is logged in, but not in his space: on the login screen below, he would still be.
  const leave = () => void AppManager.logOut();
  // A swipe would close the screen without passing through leave, so the member would stay logged
  // in.
  useSwipeBack(false);
  return (
    <AccountPage
      componentId={componentId}
      requests={requests}
      step={step}
      onBack={step === 'welcome' ? undefined : leave}
      onPhoneBack={leave}
      foot={isOnItsWay && <PoliticsView />}
      alertId="error_migration"
    >
      {step === 'introduction' && (
        <UpdateAccountInfo updateAccountInfo={update.updateAccountInfo} />
      )}
      {step === 'contact' && (
        <AccountCreation
          title="sign_up_update_info_title"
          description="sign_up_update_info_subtitle"
          form={form}
          inputError={update.inputError}
          onChange={update.onChange}
          onButtonTap={update.sendCode}
          isReady={form.phoneNumber !== null}
        />
      )}
      {step === 'code' && (
        <OtpStep
          {...otp}
          title="sign-up-third-step-title"
          phoneNumber={form.phoneNumber}
          helpEvent={AnalyticsTags.needhelp}
        />
      )}
      {step === 'welcome' && <RecapStep phoneNumber={form.phoneNumber} homeAccess={update.enter} />}
    </AccountPage>
  );
}
