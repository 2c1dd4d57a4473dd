import { waitFor } from '@testing-library/react';
import { disturb, lastRequest, logIn } from '../../../tools/jest/standIn';
import { navigate } from '../navigation/navigate';
import { fetchData } from '../server/fetchData';
import { ApiError } from '../server/http';
import { SatisfactionHelper } from '../services/SatisfactionHelper';
import { StorageKeys } from '../storage/StorageKeys';
import { saveItem, valueForKey } from '../storage/storage';
import { AppManager } from './AppManager';
import { KeycloakHelper } from './KeycloakHelper';
import { changeAdherent, renewMember, storedMember } from './memberRecord';
import { currentSession } from './session';
import { type LoginData, UserDataManager } from './UserDataManager';

// Only `navigate` is replaced. The module's other exports stay real, so a logout still passes the
// true navigation type, and the test can read it from the mock.
jest.mock('../navigation/navigate', () => ({
  ...jest.requireActual('../navigation/navigate'),
  navigate: jest.fn(),
}));

const keycloak = new KeycloakHelper();

/**
 * Only the middle part is read, so the two around it can be any text.
 */
const tokenWith = (payload: object) =>
  `x.${Buffer.from(JSON.stringify(payload)).toString('base64url')}.x`;

test('the claims of a token', () => {
  const usernameIsEmail = (preferred_username: string) =>
    keycloak.preferredUsernameIsEmail(tokenWith({ preferred_username }));
  expect(['0612345678', 'é.a@b.ma', 'a.b@c-d.ma', 'a@b.info'].map(usernameIsEmail)).toEqual([
    false,
    false,
    true,
    false,
  ]);
  // A pattern that backtracks badly can take exponential time over a long text that fails only
  // near its end. This guards against such a change to it.
  const start = performance.now();
  usernameIsEmail('mohamed.benabdellah.benabdellah@entreprise.entreprise.info');
  expect(performance.now() - start).toBeLessThan(1000);

  const now = Math.floor(Date.now() / 1000);
  const isExpired = (payload: object) => keycloak.verifyIsTokenExpired(tokenWith(payload));
  // One second ago is expired. Five seconds ahead leaves room for a slow run.
  expect([{ exp: now - 1 }, { exp: now + 5 }, {}].map(isExpired)).toEqual([true, false, false]);
  expect(() => keycloak.getPreferredUsername('')).toThrow();
});

test('a failed login goes one of three ways', () => {
  const failure = (status: number, error_description?: string) =>
    new ApiError('', { response: { status, data: { error_description }, headers: {} } });
  const way = (error: ApiError) => {
    const { isInvalidCredentials, isTemporaryPassword, errorApi } =
      keycloak.authenticationError(error);
    return [isInvalidCredentials, isTemporaryPassword, errorApi.alertType];
  };
  expect(way(failure(401))).toEqual([true, false, undefined]);
  expect(way(failure(400, 'Account is not fully set up'))).toEqual([false, true, undefined]);
  expect(way(failure(500))).toEqual([false, false, 'screenAlert']);
  // A timeout has no response, so neither the status nor the body can match, and it falls through
  // to the third way.
  expect(way(new ApiError('slow', { code: 'ECONNABORTED' }))).toEqual([
    false,
    false,
    'bottomAlert',
  ]);
});

test('logout ends the session on the phone and at the server, and keeps the rest', async () => {
  await logIn('0600000001');
  const refreshToken = await valueForKey<string>(StorageKeys.refreshToken);
  // The first two keys belong to the session and must go. The last two must outlast it.
  for (const key of ['USER_INFO', 'canSeeNps', 'principalBenifitInfos', 'loginCredentials']) {
    await saveItem(key, '{}');
  }
  SatisfactionHelper.getInstance().setNpsActivated(true);

  await AppManager.logOut(true);
  expect(navigate).toHaveBeenCalledWith('setRoot', 'Login', null, true);
  expect(SatisfactionHelper.getInstance().getNpsActivated()).toBeNull();
  // It reaches the server while the phone is cleared, or after that.
  await waitFor(() =>
    expect(lastRequest('openid-connect/logout')?.body).toMatchObject({
      refresh_token: refreshToken,
    }),
  );
  for (const key of ['ACCESS_TOKEN', 'REFRESH_TOKEN', 'CLIENT_ID', 'USER_INFO', 'canSeeNps']) {
    // The key stands beside the value so that a failure names it.
    expect([key, await valueForKey(key)]).toEqual([key, null]);
  }
  for (const key of ['principalBenifitInfos', 'loginCredentials']) {
    expect(await valueForKey(key)).toEqual({});
  }
});

test('a logout leaves nothing to what is asked for while the stores are being cleared', async () => {
  await logIn('0600000001');
  // The identity server has not heard of it yet: the member's token still opens everything.
  disturb({ path: 'openid-connect/logout', status: 500 });
  // Not awaited on purpose. By the time this returns its promise, the session has ended and the
  // removal of the records has been asked for, so the next read queues behind it.
  const leaving = AppManager.logOut();
  // Without a token the question is refused, and renewMember passes the failure on before it keeps
  // anything.
  await expect(renewMember(fetchData.getUserInfo)).rejects.toMatchObject({
    response: { status: 401 },
  });
  await leaving;
  expect(await storedMember()).toBeNull();
});

test('the record of a member follows him, and nobody after his logout', async () => {
  await logIn('0600000001');
  const record = await renewMember(fetchData.getUserInfo);
  await changeAdherent({ secondaryPhone: '0611111111' });
  const adherent = { ...record.adherent, secondaryPhone: '0611111111' };
  expect(await storedMember()).toEqual({ ...record, adherent });

  // This change asks for the record before the logout and may still find it. When it comes to
  // write, the session is over and keepMember drops it.
  const late = changeAdherent({ secondaryPhone: '0622222222' });
  await AppManager.logOut();
  // The change started in the next line raises the counter while this question is open, so it is
  // asked a second time. That answer is not kept either.
  const answered = renewMember(async () => ({ data: record }));
  await Promise.all([late, answered, changeAdherent({ secondaryPhone: null })]);
  expect(await storedMember()).toBeNull();
});

test('an answer that was asked for before a change does not undo it', async () => {
  await logIn('0600000001');
  const before = await renewMember(fetchData.getUserInfo);
  const after: typeof before = {
    ...before,
    adherent: { ...before.adherent, secondaryPhone: '0611111111' },
  };
  const ask = jest.fn(async () => ({ data: after }));
  // The change lands inside the first question, so the counter differs when `before` arrives. That
  // answer is thrown away, and the second call brings `after`.
  ask.mockImplementationOnce(async () => {
    await changeAdherent({ secondaryPhone: '0611111111' });
    return { data: before };
  });
  expect(await renewMember(ask)).toEqual(after);
  expect(await storedMember()).toEqual(after);
});

test('an answer that comes late does not take the place of a newer one', async () => {
  await logIn('0600000001');
  const record = await renewMember(fetchData.getUserInfo);
  const picture = (avatar: string) => ({ data: { ...record, avatar } });
  let answer: () => void = () => undefined;
  const late = renewMember(
    () =>
      new Promise((resolve) => {
        // renewMember calls its question at once, so `answer` is already set when the newer
        // question is asked.
        answer = () => resolve(picture('old'));
      }),
  );
  await renewMember(async () => picture('new'));
  answer();
  // The late question has the lower number, say 4 against an answered 5, so its picture is not
  // stored. Its own caller still receives it.
  await late;
  expect(await storedMember()).toEqual(picture('new').data);
});

test('a login that brings no tokens changes nothing', async () => {
  await logIn('0600000001');
  const token = await valueForKey(StorageKeys.accessToken);
  // A null answer must fail with the same error as the others, not with a TypeError from reading
  // its fields.
  for (const page of [null, '<html>', {}]) {
    await expect(UserDataManager.saveLoginData(page as LoginData)).rejects.toThrow('No tokens');
  }
  expect(await valueForKey(StorageKeys.accessToken)).toBe(token);
});

test('a login over a session that nobody has ended begins without its member', async () => {
  await logIn('0600000001');
  await renewMember(fetchData.getUserInfo);
  await logIn('0600000002');
  expect(await storedMember()).toBeNull();
});

test('tokens of an ended session are not kept', async () => {
  const loginData = { access_token: 'a', refresh_token: 'r', clientID: 7 };
  // The write has begun with the first record when the logout raises the counter. It stops before
  // it reaches the tokens.
  const keeping = UserDataManager.saveLoginData(loginData);
  await AppManager.logOut();
  await keeping;
  expect(await valueForKey(StorageKeys.accessToken)).toBeNull();

  // A session number one too low stands for a login that was asked for before the logout. It is
  // dropped without an error.
  await UserDataManager.saveLoginData(loginData, currentSession() - 1);
  expect(await valueForKey(StorageKeys.accessToken)).not.toBe('a');
  await UserDataManager.saveLoginData(loginData);
  expect(await valueForKey(StorageKeys.clientId)).toBe(7);
  // The login data has no e-mail, so nothing is stored under that key.
  expect(await valueForKey(StorageKeys.mail)).toBeNull();
});
