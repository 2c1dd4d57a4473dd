/*
 * Talks to the identity server for login, renewal and logout, and reads claims out of tokens on
 * the phone itself. The three requests go through one form post that adds the client's id and
 * secret. The claim readers share one decoder, which throws on a token that it can't parse. A
 * login that failed is sorted into one of three outcomes for the caller to act on.
 */
import { apiErrorType } from '../errors/apiErrorType';
import { type ErrorApiResponse, errorAlertOf } from '../errors/errorApiHelper';
import { encodePart, fromBase64 } from '../server/encoding';
import { type ApiError, type ApiResponse, sendRequest } from '../server/http';
import { AppConfig } from '../settings/AppConfig';
import { emailPattern } from '../validation/emailPattern';
import type { LoginData } from './UserDataManager';

type TokenPayload = { exp?: number; preferred_username?: string };

/** The claims of a token. Its signature is the servers' business. */
function payloadOf(token: string): TokenPayload {
  // The claims are the middle one of the parts between the dots. A token without dots has no such
  // part, and the parse then throws instead of giving empty claims.
  return JSON.parse(fromBase64(token.split('.')[1] ?? ''));
}

type AuthenticationError = {
  isInvalidCredentials: boolean;
  isTemporaryPassword: boolean;
  errorApi: Partial<ErrorApiResponse>;
};

/** The app's client of its identity server. */
export class KeycloakHelper {
  url = AppConfig.keycloak_config.url;
  realm = AppConfig.keycloak_config.realm;
  clientId = AppConfig.keycloak_config.client_id;
  clientSecret = AppConfig.keycloak_config.client_secret;

  loginKeycloakApi(username: string, password: string): Promise<ApiResponse<LoginData>> {
    return this.post(AppConfig.keycloakAuthUrl, { grant_type: 'password', username, password });
  }

  refreshToken(refresh_token: string | null): Promise<ApiResponse<LoginData>> {
    return this.post(AppConfig.keycloakAuthUrl, { grant_type: 'refresh_token', refresh_token });
  }

  /** Ends the session at the identity server. */
  logout(refresh_token: string | null): Promise<ApiResponse> {
    // Makes the base end in one slash whether the setting has it or not: 'x/auth' and 'x/auth/'
    // both become 'x/auth/'.
    const base = this.url?.replace(/\/?$/, '/');
    const realm = encodePart(this.realm ?? '');
    return this.post(`${base}realms/${realm}/protocol/openid-connect/logout`, { refresh_token });
  }

  /** True for a member who still logs in with an e-mail address. */
  preferredUsernameIsEmail(token: string): boolean {
    return emailPattern.test(payloadOf(token).preferred_username ?? '');
  }

  getPreferredUsername(token: string): string | undefined {
    return payloadOf(token).preferred_username;
  }

  verifyIsTokenExpired(token: string): boolean {
    const { exp } = payloadOf(token);
    // `exp` counts seconds and the clock milliseconds, hence the factor. A token without `exp`
    // does not count as expired.
    return exp !== undefined && exp * 1000 < Date.now();
  }

  /** Says which way a failed login goes. */
  authenticationError(error: ApiError): AuthenticationError {
    const { response } = error;
    // The status decides first: a 401 means wrong credentials whatever its body says.
    if (response?.status === 401) {
      return { isInvalidCredentials: true, isTemporaryPassword: false, errorApi: {} };
    }
    const body = response?.data as { error_description?: string } | undefined;
    if (body?.error_description === apiErrorType.temporaryPassword) {
      return { isInvalidCredentials: false, isTemporaryPassword: true, errorApi: {} };
    }
    return {
      isInvalidCredentials: false,
      isTemporaryPassword: false,
      errorApi: errorAlertOf(error),
    };
  }

  private post<Data>(urlString = '', fields: object): Promise<ApiResponse<Data>> {
    // The order of the spread matters: `fields` could replace client_id, but not client_secret.
    return sendRequest({
      method: 'post',
      urlString,
      contentType: 'application/x-www-form-urlencoded',
      data: { client_id: this.clientId, ...fields, client_secret: this.clientSecret },
    });
  }
}
