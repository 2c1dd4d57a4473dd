import type { ApiError } from '../../../core/server/http';
import { BiometricsHelper } from '../../../core/services/BiometricsHelper';
import { KeycloakHelper } from '../../../core/session/KeycloakHelper';
import { currentSession } from '../../../core/session/session';
import { UserDataManager } from '../../../core/session/UserDataManager';
import { rememberUsername } from './storedValues';

type Login = { username: string; password: string; rememberMe: boolean };

/** Where a login leads. */
export type LoginOutcome =
  | 'loggedIn'
  /** Logged in, with an account that is still named after an e-mail address. */
  | 'emailLogin'
  | 'invalidCredentials'
  | 'temporaryPassword';

/** Asks the identity server for a session and keeps it. Fails when there is no clear answer. */
export async function logIn({ username, password, rememberMe }: Login): Promise<LoginOutcome> {
  const keycloak = new KeycloakHelper();
  const session = currentSession();
  try {
    const { data } = await keycloak.loginKeycloakApi(username, password);
    await UserDataManager.saveLoginData(data, session);
    const isEmailLogin = keycloak.preferredUsernameIsEmail(data.access_token);
    await rememberUsername(username, rememberMe);
    BiometricsHelper.getInstance().biometryManager();
    await BiometricsHelper.getInstance().setUserPassword(password);
    return isEmailLogin ? 'emailLogin' : 'loggedIn';
  } catch (error) {
    const refusal = keycloak.authenticationError(error as ApiError);
    if (refusal.isInvalidCredentials) return 'invalidCredentials';
    if (!refusal.isTemporaryPassword) throw error;
    await rememberUsername(username, rememberMe);
    return 'temporaryPassword';
  }
}
