import { navigate, navigationType } from '../../../core/navigation/navigate';
import { type ScreenId, ScreenNames } from '../../../core/navigation/ScreenNames';
import type { UserInfo } from '../../../core/server/records/member';
import { AppManager } from '../../../core/session/AppManager';
import { KeycloakHelper } from '../../../core/session/KeycloakHelper';
import { storedHomeOf } from '../../../core/session/memberAccess';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { readText } from '../../../core/storage/storage';

/** Unlike `valueForKey` it fails with the store: a broken record must not pass for a missing one. */
const stored = async <Value>(key: string): Promise<Value | null> =>
  JSON.parse((await readText(key)) ?? 'null');

/** Where this phone's member goes on; null when the stored session is of no use any more. */
async function firstScreen(): Promise<ScreenId | null> {
  const refreshToken = await stored<string>(StorageKeys.refreshToken);
  const finishedIntro = await readText(StorageKeys.finishedIntro);
  const userInfo = await stored<UserInfo>(StorageKeys.userInfo);
  if (refreshToken && new KeycloakHelper().verifyIsTokenExpired(refreshToken)) return null;
  if (userInfo) return storedHomeOf(userInfo.adherent);
  return finishedIntro === null ? ScreenNames.introduction : ScreenNames.login;
}

/** Leaves the splash screen for good. */
export async function openFirstScreen(): Promise<void> {
  const screen = await firstScreen().catch(() => null);
  if (screen) navigate(navigationType.setRoot, screen);
  else await AppManager.logOut();
}
