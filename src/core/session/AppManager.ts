import { push } from '../../platform/push';
import { navigate, navigationType } from '../navigation/navigate';
import { ScreenNames } from '../navigation/ScreenNames';
import { SatisfactionHelper } from '../services/SatisfactionHelper';
import { StorageKeys } from '../storage/StorageKeys';
import { deleteItemFor, valueForKey } from '../storage/storage';
import { KeycloakHelper } from './KeycloakHelper';
import { endSession } from './session';
import { UserDataManager } from './UserDataManager';

export const AppManager = {
  /**
   * The one way to end a member's session. With `data` true the login screen opens on its form,
   * else on its welcome view.
   */
  async logOut(data?: boolean): Promise<void> {
    await AppManager.forgetSession();
    navigate(navigationType.setRoot, ScreenNames.login, null, data);
  },

  /** The same where the login screen shows already: after a login that has let nobody in. */
  async forgetSession(): Promise<void> {
    endSession();
    // The stores work in the order in which they are asked: this still finds the token, and what is
    // asked for from now on finds nothing of the member.
    const refreshToken = valueForKey<string>(StorageKeys.refreshToken);
    UserDataManager.deleteAll();
    // The member leaves whether the identity server hears of it or not.
    refreshToken.then((token) => new KeycloakHelper().logout(token)).catch(() => undefined);
    push.setBadge(0).catch(() => undefined);
    SatisfactionHelper.getInstance().setNpsActivated(null);
    await deleteItemFor(StorageKeys.canSeeNps);
  },
};
