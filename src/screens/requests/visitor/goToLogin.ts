import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { navigate, navigationType } from '../../../core/navigation/navigate';
import { ScreenNames } from '../../../core/navigation/ScreenNames';

/** Nothing of the request stays. */
export const goToLogin = () => navigate(navigationType.setRoot, ScreenNames.login);

/** What somebody can do whose phone number has an account: the login knows the number already. */
export function accountActions(componentId: string, phone: string) {
  const logIn = () => navigate(navigationType.setRoot, ScreenNames.login, null, true, phone);
  return {
    GoTologin() {
      fireTag(AnalyticsTags.pecExternPhoneExist);
      logIn();
    },
    resetPassword: () =>
      navigate(navigationType.push, ScreenNames.forgotPassword, componentId, phone, true, logIn),
  };
}
