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
    endSession();
    const refreshToken = await valueForKey<string>(StorageKeys.refreshToken);
    // The member leaves whether the identity server hears of it or not.
    new KeycloakHelper().logout(refreshToken).catch(() => undefined);
    SatisfactionHelper.getInstance().setNpsActivated(null);
    await deleteItemFor(StorageKeys.canSeeNps);
    UserDataManager.deleteAll();
    navigate(navigationType.setRoot, ScreenNames.login, null, data);
  },
};
