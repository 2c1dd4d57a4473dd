import { navigate, navigationType } from '../../../core/navigation/navigate';
import { type ScreenId, ScreenNames } from '../../../core/navigation/ScreenNames';
import type { UserInfo } from '../../../core/server/records/member';
import { AppManager } from '../../../core/session/AppManager';
import { KeycloakHelper } from '../../../core/session/KeycloakHelper';
import { homeOf } from '../../../core/session/memberAccess';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { readText } from '../../../core/storage/storage';
import { inFront } from '../../../platform/inFront';

type Records = Record<'refreshToken' | 'finishedIntro' | 'userInfo', string | null>;

const readRecords = async (): Promise<Records> => ({
  refreshToken: await readText(StorageKeys.refreshToken),
  finishedIntro: await readText(StorageKeys.finishedIntro),
  userInfo: await readText(StorageKeys.userInfo),
});

/** Where this phone's member goes on; null when the stored session is of no use any more. */
function screenFor({ refreshToken, finishedIntro, userInfo }: Records): ScreenId | null {
  try {
    const token: string | null = JSON.parse(refreshToken ?? 'null');
    const member: UserInfo | null = JSON.parse(userInfo ?? 'null');
    if (token && new KeycloakHelper().verifyIsTokenExpired(token)) return null;
    // A new phone gets the record from a backup, and no token: every call would be refused.
    if (member) return token ? homeOf(member.adherent.contractType) : null;
    // Left of a login that never came to its end: a visitor's calls would carry it.
    if (token) return null;
    return finishedIntro === null ? ScreenNames.introduction : ScreenNames.login;
  } catch {
    return null;
  }
}

/** Leaves the splash screen for good. */
export async function openFirstScreen(): Promise<void> {
  // A message may start the app on a locked phone, which gives nothing out until it is unlocked.
  const records = await readRecords()
    .catch(() => inFront().then(readRecords))
    .catch(() => null);
  // What can't be read is no broken session: the next start may find it again.
  const screen = records ? screenFor(records) : ScreenNames.login;
  if (screen) navigate(navigationType.setRoot, screen);
  else await AppManager.logOut();
}
