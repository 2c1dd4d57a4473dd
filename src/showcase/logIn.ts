import { fetchData } from '../core/server/fetchData';
import { KeycloakHelper } from '../core/session/KeycloakHelper';
import { renewMember } from '../core/session/memberRecord';
import { UserDataManager } from '../core/session/UserDataManager';
import { StorageKeys } from '../core/storage/StorageKeys';
import { saveItem } from '../core/storage/storage';

/** Logs a demo member of the stand-in servers in. */
export async function logIn(login: string): Promise<void> {
  const { data } = await new KeycloakHelper().loginKeycloakApi(login, 'Bienvenue2026');
  await UserDataManager.saveLoginData(data);
  const { adherent } = await renewMember(fetchData.getUserInfo);
  // Who has come to look at a screen is not offered biometric login first.
  await saveItem(StorageKeys.ignoredBiometry, JSON.stringify([adherent.phone]));
}
