import { waitFor } from '@testing-library/react';
import {
  disturb,
  expireTokens,
  hold,
  lastRequest,
  logIn,
  seenRequests,
} from '../../../tools/jest/standIn';
import { secureStore } from '../../platform/secureStore';
import { i18n } from '../i18n/i18n';
import { endSession } from '../session/session';
import { AppConfig } from '../settings/AppConfig';
import { StorageKeys } from '../storage/StorageKeys';
import { deleteItemFor, deleteItemsFor, saveItem, valueForKey } from '../storage/storage';
import { fetchData } from './fetchData';
import { requestAPI } from './requestAPI';
import { healthUrl } from './url';

const member = '0600000001';

/**
 * The options are spread last, so a test can add to these defaults or replace them.
 */
const home = (options = {}) =>
  requestAPI({
    method: 'get',
    urlString: healthUrl`zazidoriv/home`,
    useBearerToken: true,
    ...options,
  });

/**
 * Because it strikes only once, the repeated call after a renewal gets through.
 */
const refuseOnce = () => disturb({ path: 'home', status: 401, times: 1 });

/** Where logins and renewals go. */
const identity = 'openid-connect/token';

/**
 * The access token comes first; tests rely on this order when they index or destructure the pair.
 */
const tokens = async () => [
  await valueForKey(StorageKeys.accessToken),
  await valueForKey(StorageKeys.refreshToken),
];

beforeEach(() => logIn(member));
// Undoes the spies on the secure store and on `XMLHttpRequest`, which would otherwise reach into
// later tests.
afterEach(() => jest.restoreAllMocks());

test('an expired token is renewed and the call made once more', async () => {
  const before = await tokens();
  expireTokens('access');
  const { data } = await home();
  expect(data).toMatchObject({ adherent: { phone: member } });
  const after = await tokens();
  expect(after).not.toEqual(before);
  expect(seenRequests('home').map(({ headers }) => headers.authorization)).toEqual([
    `Bearer ${before[0]}`,
    `Bearer ${after[0]}`,
  ]);
});

// The first refusal has no limit, so the call and its one repeat both fail: two requests. With
// "invalid_grant" in the body there is no repeat, which brings the total to three, not four.
test('a call is repeated at the most once, and refused credentials are final', async () => {
  disturb({ path: 'home', status: 401 });
  await expect(home()).rejects.toMatchObject({ response: { status: 401 } });
  expect(seenRequests('home')).toHaveLength(2);

  const body = { error: 'invalid_grant' };
  disturb({ path: 'home', status: 401, body });
  await expect(home()).rejects.toMatchObject({ response: { data: body } });
  expect(seenRequests('home')).toHaveLength(3);
});

// The server says "Session not active", yet the caller gets "Token is not active". A missing
// refresh token must end in that same error, so callers have one description to look for.
test('a session that can no longer be renewed is over, however the identity server puts it', async () => {
  const ended = { response: { status: 400, data: { error_description: 'Token is not active' } } };
  const body = { error: 'invalid_grant', error_description: 'Session not active' };
  expireTokens('access');
  disturb({ path: identity, status: 400, body, times: 1 });
  await expect(home()).rejects.toMatchObject(ended);
  await deleteItemFor(StorageKeys.refreshToken);
  await expect(home()).rejects.toMatchObject(ended);
});

test('a token that a locked phone does not give out is no ended session', async () => {
  expireTokens('access');
  // Taken before the spy is set, so that keys which aren't locked still reach the real store
  // instead of calling the mock again.
  const { getItem } = secureStore;
  const lock = (locked: string) =>
    jest
      .spyOn(secureStore, 'getItem')
      .mockImplementation((key) =>
        key === locked ? Promise.reject(new Error('locked')) : getItem(key),
      );
  lock(StorageKeys.accessToken);
  await expect(home()).rejects.toThrow('locked');
  expect(seenRequests('home')).toEqual([]);
  // Replaces the first lock: the access token can be read again but is expired, so this time the
  // failure comes from reading the refresh token for the renewal.
  lock(StorageKeys.refreshToken);
  await expect(home()).rejects.toThrow('locked');
});

test('the next member keeps his own tokens, and the call of the last one fails', async () => {
  expireTokens('access');
  const renew = hold({ path: identity });
  const call = home();
  // Logins go to the same path, so only a body with a refresh token proves that the renewal is
  // under way. The second login must happen while its answer is held back.
  await waitFor(() => expect(lastRequest(identity)?.body).toHaveProperty('refresh_token'));
  await logIn('0600000002');
  const next = await tokens();
  renew();
  await expect(call).rejects.toMatchObject({ response: { status: 401 } });
  expect(await tokens()).toEqual(next);
});

test('calls that are refused together all go on', async () => {
  expireTokens('access');
  // The array is built before the first await, so all three calls are started with the same
  // expired token.
  for (const call of [home(), home(), home()]) {
    await expect(call).resolves.toMatchObject({ status: 200 });
  }
});

// The refresh token is still stored, which sets this member apart from a visitor, who has neither
// token.
test('a member whose phone has lost his access token gets another one', async () => {
  await deleteItemFor(StorageKeys.accessToken);
  for (const call of [home(), home()]) await expect(call).resolves.toMatchObject({ status: 200 });
  expect(await tokens()).toEqual([expect.any(String), expect.any(String)]);
});

test('a renewal changes only what it brings', async () => {
  const before = await tokens();
  const clientId = await valueForKey(StorageKeys.clientId);
  const answer = (body: unknown) => disturb({ path: identity, status: 200, body });
  // None of these brings a complete pair. Even the lone access token must not be stored, since the
  // old pair has to stay as it was.
  for (const useless of ['null', '[]', {}, { access_token: 'a' }]) {
    answer(useless);
    refuseOnce();
    await expect(home()).rejects.toMatchObject({ response: { status: 401 } });
    expect(await tokens()).toEqual(before);
  }

  const [access_token, refresh_token] = before;
  // Only the refresh token differs here, so it alone may change in storage; the client id, which
  // the answer doesn't mention, has to survive.
  answer({ access_token, refresh_token: `${refresh_token}2` });
  refuseOnce();
  await home();
  expect(await tokens()).toEqual([access_token, `${refresh_token}2`]);
  expect(await valueForKey(StorageKeys.clientId)).toBe(clientId);
});

test('a visitor is told the refusal itself', async () => {
  await deleteItemsFor([StorageKeys.accessToken, StorageKeys.refreshToken]);
  await expect(home()).rejects.toMatchObject({ response: { status: 401 } });
  expect(seenRequests('home')).toHaveLength(1);
});

test('tokens of a login that was never finished keep no visitor from his calls', async () => {
  // The inner quotes make the stored value a JSON string.
  await saveItem(StorageKeys.accessToken, '"old"');
  await saveItem(StorageKeys.refreshToken, '"old"');
  await expect(fetchData.accountExist('0600000001')).resolves.toMatchObject({ data: true });
  const file = { uri: 'data:image/png;base64,', name: 'cin.png', type: 'image/png' };
  const upload = { index: 0, name: 'cin.png', code: 'CIN', file };
  const { data } = await fetchData.uploadOfflinePecFile(upload, jest.fn());
  expect(data.fileId).toEqual(expect.any(Number));

  // For a member the session is over instead.
  await saveItem(StorageKeys.userInfo, '{"adherent":{"adherentNumber":1007}}');
  // Same call and same tokens as above; the stored user info alone turns the outcome into an ended
  // session.
  await expect(fetchData.accountExist('0600000001')).rejects.toMatchObject({
    response: { data: { error_description: 'Token is not active' } },
  });
});

// A renewal could not help a call that doesn't carry the member's token, so the stored tokens must
// stay untouched.
test('calls without the member’s token fail with their own refusal', async () => {
  const before = await tokens();
  disturb({ path: 'faq-categories', status: 401 });
  await expect(fetchData.getFaq()).rejects.toMatchObject({ response: { status: 401 } });
  expect(await tokens()).toEqual(before);
});

test('what arrives after a logout is dropped', async () => {
  const before = await tokens();
  refuseOnce();
  const refused = home();
  // Runs before the refusal can arrive, as nothing is awaited in between.
  endSession();
  await expect(refused).rejects.toMatchObject({ response: { status: 401 } });
  expect(await tokens()).toEqual(before);
  // The stored token may be the next member's by then.
  expect(lastRequest(identity)?.body).not.toHaveProperty('refresh_token');

  // This call isn't refused: even a good answer is withheld once the session it was asked in has
  // ended.
  const answered = home();
  endSession();
  await expect(answered).rejects.toThrow('session has ended');
});

test('a lost connection and a slow server have names that the alerts know', async () => {
  disturb({ path: 'home', cut: true });
  await expect(home()).rejects.toMatchObject({ message: 'Network Error', response: undefined });

  // Fetched before the spy replaces the setter, which still needs the real one to apply a limit.
  const limit = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'timeout')!;
  const setLimit = jest.spyOn(XMLHttpRequest.prototype, 'timeout', 'set');
  setLimit.mockImplementation(function (this: XMLHttpRequest, milliseconds) {
    // Shortens the wait: 40,000 ms become 100, less than the server's delay of 300, so the call
    // times out. An upload's 0 stays 0, which means no limit. The spy still records the values
    // before division.
    limit.set!.call(this, milliseconds / 400);
  });
  disturb({ path: 'home', delay: 300 });
  await expect(home()).rejects.toMatchObject({ code: 'ECONNABORTED', response: undefined });
  // Uploads take as long as they need.
  await expect(home({ onUploadProgress: jest.fn() })).resolves.toBeDefined();
  expect(setLimit.mock.calls).toEqual([[40_000], [0]]);
});

// The status is 200, so only the body can give the failure away.
test('a web page in place of an answer is a failure, even where nobody reads the answer', async () => {
  const body = '\n<!DOCTYPE html><title>Request rejected</title>';
  disturb({ path: 'annulerPec', status: 200, body });
  const cancelling = fetchData.cancelPec({ motif: '', numeroDeclaration: '1' });
  await expect(cancelling).rejects.toMatchObject({ name: 'ApiError', response: undefined });
});

test('the headers say who asks, and in which language', async () => {
  // Only the headers sent matter here, so a failed answer is ignored.
  const ask = (options: object) =>
    requestAPI({ method: 'get', urlString: healthUrl`who`, ...options }).catch(() => {});
  const [stored] = await tokens();
  const all = { token: 'given', useAppAuthCredentials: true, deviceId: 'phone' };
  // The "é" takes two bytes in UTF-8 but one in Latin-1, so the expected header also fixes the
  // encoding of the credentials.
  Object.assign(AppConfig, { app_username: 'app', app_password: 'é' });
  await ask({ useAppAuthCredentials: true });
  await ask(all);
  i18n.changeLanguage('ar');
  // With everything set, the member's stored token wins over the given one, which in turn won over
  // the app's credentials in the call before.
  await ask({ ...all, useBearerToken: true });
  i18n.changeLanguage('fr');
  await deleteItemFor(StorageKeys.accessToken);
  // Without a stored token the header is left out altogether, rather than sent with an empty
  // value.
  await ask({ useBearerToken: true });

  const requests = seenRequests('who');
  // They hold health data.
  for (const { headers } of requests) expect(headers['cache-control']).toBe('no-cache, no-store');
  const sent = requests.map(({ headers }) => [
    headers.authorization,
    headers['accept-language'],
    headers.deviceid,
  ]);
  expect(sent).toEqual([
    [`Basic ${Buffer.from('app:é').toString('base64')}`, 'fr', undefined],
    ['Bearer given', 'fr', 'phone'],
    [`Bearer ${stored}`, 'ar', 'phone'],
    [undefined, 'fr', undefined],
  ]);
});
