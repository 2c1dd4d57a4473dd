import { StorageKeys } from '../../../core/storage/StorageKeys';
import { readText, saveItem, valueForKey } from '../../../core/storage/storage';
import type { PrincipalBenifitInfos } from '../../../shared/login/principalBenifitInfos';
import type { LoginState } from './loginState';

/**
 * The phone number that another screen hands over, else the member who asked to be remembered;
 * null when there is neither.
 */
export async function getStoredUserName(phone?: string): Promise<Partial<LoginState> | null> {
  if (phone) return { username: phone, rememberMe: true };
  const username = await readText(StorageKeys.username).catch(() => null);
  const card = await valueForKey<PrincipalBenifitInfos>(StorageKeys.principalBenifitInfos);
  if (!username || !card) return null;
  return { ...card, username, rememberMe: true, showKeycloakView: true };
}

/** Keeps the phone number for the next login, or forgets the one that was kept. */
export const rememberUsername = (username: string, rememberMe: boolean) =>
  saveItem(StorageKeys.username, rememberMe ? username : undefined);

const isOn = async (flag: string) => (await valueForKey(flag)) === true;

/** The shortcuts that the remote configuration has switched on. */
export const optionalShortcuts = async () => ({
  showPecOffline: await isOn(StorageKeys.showOfflinePec),
  showBloodCenters: await isOn(StorageKeys.showBloodCenters),
});
