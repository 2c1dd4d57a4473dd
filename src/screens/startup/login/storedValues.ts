import { StorageKeys } from '../../../core/storage/StorageKeys';
import { valueForKey } from '../../../core/storage/storage';
import { rememberedMember } from '../../../shared/login/rememberedMember';
import type { LoginState } from './loginState';

/**
 * The phone number that another screen hands over, else the member who asked to be remembered;
 * null when there is neither.
 */
export async function getStoredUserName(phone?: string): Promise<Partial<LoginState> | null> {
  if (phone) return { username: phone, rememberMe: true };
  const stored = await rememberedMember.read();
  return stored && { ...stored, rememberMe: true, showKeycloakView: true };
}

const isOn = async (flag: string) => (await valueForKey(flag)) === true;

/** The shortcuts that the remote configuration has switched on. */
export const optionalShortcuts = async () => ({
  showPecOffline: await isOn(StorageKeys.showOfflinePec),
  showBloodCenters: await isOn(StorageKeys.showBloodCenters),
});
