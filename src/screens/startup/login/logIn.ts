import type { ApiError } from '../../../core/server/http';
import { KeycloakHelper } from '../../../core/session/KeycloakHelper';
import { currentSession } from '../../../core/session/session';
import { rememberedMember } from '../../../shared/login/rememberedMember';
import { startSession } from '../../../shared/login/startSession';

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
  const remember = () => rememberedMember.keepLogin(rememberMe ? username : undefined);
  try {
    const { data } = await keycloak.loginKeycloakApi(username, password);
    await startSession(data, password, session);
    await remember();
    return keycloak.preferredUsernameIsEmail(data.access_token) ? 'emailLogin' : 'loggedIn';
  } catch (error) {
    const refusal = keycloak.authenticationError(error as ApiError);
    if (refusal.isInvalidCredentials) return 'invalidCredentials';
    if (!refusal.isTemporaryPassword) throw error;
    await remember();
    return 'temporaryPassword';
  }
}
