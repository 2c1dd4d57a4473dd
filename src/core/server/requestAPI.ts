import { apiErrorType } from '../errors/apiErrorType';
import { KeycloakHelper } from '../session/KeycloakHelper';
import { storedMember } from '../session/memberRecord';
import { currentLogin, currentSession } from '../session/session';
import { hasTokens, UserDataManager } from '../session/UserDataManager';
import { StorageKeys } from '../storage/StorageKeys';
import { storedValue } from '../storage/storage';
import { ApiError, type ApiResponse, type RequestOptions, sendRequest } from './http';

/** A refusal that a fresh token may mend; refused credentials are none. */
export function isTokenExpiredError(response?: Pick<ApiResponse, 'status' | 'data'>): boolean {
  const body = response?.data as { error?: unknown } | null | undefined;
  return response?.status === 401 && body?.error !== apiErrorType.keycloakError;
}

/**
 * A refused token means that the session is over: expired, ended elsewhere or by a new password. The
 * identity server has a text for each, members one way on.
 */
function asEndedSession(failure: ApiError): ApiError {
  const { message, response } = failure;
  const body = Object(response?.data);
  if (!response || body.error !== apiErrorType.keycloakError) return failure;
  const data = { ...body, error_description: apiErrorType.refreshTokenIsExpired };
  return new ApiError(message, { response: { ...response, data } });
}

/** Gets new tokens for those of `login`; fails with `refusal` when that brings none. */
async function renewTokens(login: number, refusal: unknown): Promise<string> {
  const refreshToken = await storedValue<string>(StorageKeys.refreshToken);
  // By now it may be the next member's, which is not ours to use up.
  if (login !== currentLogin()) throw refusal;
  const renewal = new KeycloakHelper().refreshToken(refreshToken);
  const { status, data } = await renewal.catch((failure) => {
    throw asEndedSession(failure);
  });
  if (status !== 200 || !hasTokens(data) || login !== currentLogin()) throw refusal;
  await UserDataManager.saveRenewedData(data);
  return data.access_token;
}

/**
 * Makes a call with the token of the logged-in member; a visitor has none. When it has expired the
 * call is made once more with a new one. An answer that arrives after the member logged out is
 * dropped: it must not reach the next one.
 */
export async function callForMember<Answer>(
  call: (token?: string) => Promise<Answer>,
): Promise<Answer> {
  const session = currentSession();
  const login = currentLogin();
  const token = (await storedValue<string>(StorageKeys.accessToken)) ?? undefined;
  const answer = await call(token).catch(async (refusal) => {
    if (!isTokenExpiredError(refusal?.response)) throw refusal;
    // A member whose phone has lost this token still has the other; a visitor has neither.
    if (!token && !(await storedValue(StorageKeys.refreshToken))) throw refusal;
    const renewal = renewTokens(login, refusal);
    return renewal.then(call, async (failure) => {
      if (login !== currentLogin() || (await storedMember())) throw failure;
      // A login that never came to its end has left the token: a visitor's call needs none.
      return call().catch((error) => {
        throw isTokenExpiredError(error?.response) ? failure : error;
      });
    });
  });
  if (session !== currentSession()) throw new ApiError('The session has ended');
  return answer;
}

/** The road of every server operation. */
export function requestAPI(options: RequestOptions): Promise<ApiResponse> {
  if (!options.useBearerToken) return sendRequest(options);
  return callForMember((token = options.token) => sendRequest({ ...options, token }));
}
