import { KeycloakHelper } from '../core/session/KeycloakHelper';
import { UserDataManager } from '../core/session/UserDataManager';

/** Logs a demo member of the stand-in servers in. */
export async function logIn(login: string): Promise<void> {
  const { data } = await new KeycloakHelper().loginKeycloakApi(login, 'Bienvenue2026');
  await UserDataManager.saveLoginData(data);
}
