/*
 * Puts the change of login on a page: the form for the new number, then the step for the code,
 * then the pop-ups after success. The hook useChangeUserIds holds the step and the inputs, and
 * this code only picks what to draw from them. One `requests` object is handed to both the hook
 * and the page, so the page knows of what the hook sends.
 */
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import type { ScreenProps } from '../../../core/navigation/navigate';
import { useRequests } from '../../../core/requests/useRequests';
import { maintenanceModuleNames } from '../../../core/services/maintenanceModuleNames';
import { ModuleGate } from '../../../shared/maintenance/ModuleGate';
import { AfterChange } from '../kit/change/AfterChange';
import { loginChange } from '../kit/change/loginChange';
import { OtpStep } from '../kit/code/OtpStep';
import { AccountPage } from '../kit/page/AccountPage';
import { PoliticsView } from '../kit/page/PoliticsView';
import { ChangeUserIdsForm } from './ChangeUserIdsForm';
import { useChangeUserIds } from './useChangeUserIds';

/** Where a member who is logged in changes the phone number that is his login. */
export const ChangeUserIds = ({ componentId }: ScreenProps) => (
  <ModuleGate module={maintenanceModuleNames.editUsername} componentId={componentId}>
    <LoginChange componentId={componentId} />
  </ModuleGate>
);

/**
 * A component of its own, so that its hooks, and the reading of the login that they start, run
 * only once ModuleGate renders its children.
 */
function LoginChange({ componentId }: { componentId: string }) {
  const requests = useRequests();
  const change = useChangeUserIds(componentId, requests);
  // Null at first, hence the test of it beside `changed` below: loginChange needs a string.
  const { newId } = change.form;
  return (
    <AccountPage
      componentId={componentId}
      requests={requests}
      step={change.step}
      onBack={change.onGoBackClick}
      foot={change.step === 'code' && <PoliticsView />}
    >
      {change.step === 'number' && <ChangeUserIdsForm change={change} />}
      {change.step === 'code' && (
        <OtpStep
          {...change.otp}
          title="forgot_password_second_step_oto_title"
          phoneNumber={newId}
          helpEvent={AnalyticsTags.changeIdsNeedHelp}
        />
      )}
      {change.changed && newId && <AfterChange {...loginChange(newId)} {...change.changed} />}
    </AccountPage>
  );
}
