import { disturb, expireTokens, logIn, seenRequests } from '../../../tools/jest/standIn';
import { secureStore } from '../../platform/secureStore';
import { i18n } from '../i18n/i18n';
import { KeycloakHelper } from '../session/KeycloakHelper';
import { endSession } from '../session/session';
import type { LoginData } from '../session/UserDataManager';
import { AppConfig } from '../settings/AppConfig';
import { StorageKeys } from '../storage/StorageKeys';
import { deleteItemFor, deleteItemsFor, saveItem, valueForKey } from '../storage/storage';
import { fetchData } from './fetchData';
import { ApiError } from './http';
import { requestAPI } from './requestAPI';
import { healthUrl } from './url';

const member = '0600000007';

/** An address of its own for each test: others talk to the same servers. */
const home = (mark: string, options = {}) =>
  requestAPI({
    method: 'get',
    urlString: `${healthUrl`zazidoriv/home`}?${mark}`,
    useBearerToken: true,
    ...options,
  });

const tokens = async () => [
  await valueForKey(StorageKeys.accessToken),
  await valueForKey(StorageKeys.refreshToken),
];

beforeEach(() => logIn(member));

test('an expired token is renewed and the call made once more', async () => {
  const before = await tokens();
  await disturb({ path: 'home\\?renewed', status: 401, times: 1 });
  const { data } = await home('renewed');
  expect(data).toMatchObject({ adherent: { phone: member } });
  const after = await tokens();
  expect(after).not.toEqual(before);
  const calls = await seenRequests('home\\?renewed');
  expect(calls.map(({ headers }) => headers.authorization)).toEqual([
    `Bearer ${before[0]}`,
    `Bearer ${after[0]}`,
  ]);
});

test('a call is repeated at the most once, and refused credentials are final', async () => {
  await disturb({ path: 'home\\?twice', status: 401, times: 2 });
  await expect(home('twice')).rejects.toMatchObject({ response: { status: 401 } });
  expect(await seenRequests('home\\?twice')).toHaveLength(2);

  const body = { error: 'invalid_grant' };
  await disturb({ path: 'home\\?refused', status: 401, body, times: 1 });
  await expect(home('refused')).rejects.toMatchObject({ response: { data: body } });
  expect(await seenRequests('home\\?refused')).toHaveLength(1);
});

test('a session that can no longer be renewed is over, however the identity server puts it', async () => {
  const ended = { response: { status: 400, data: { error_description: 'Token is not active' } } };
  const renewal = jest.spyOn(KeycloakHelper.prototype, 'refreshToken');
  const data = { error: 'invalid_grant', error_description: 'Session not active' };
  renewal.mockRejectedValueOnce(new ApiError('', { response: { status: 400, data, headers: {} } }));
  await disturb({ path: 'home\\?ended', status: 401, times: 1 });
  await expect(home('ended')).rejects.toMatchObject(ended);
  renewal.mockRestore();

  await deleteItemFor(StorageKeys.refreshToken);
  await disturb({ path: 'home\\?ended', status: 401, times: 1 });
  await expect(home('ended')).rejects.toMatchObject(ended);
});

test('a token that a locked phone does not give out is no ended session', async () => {
  const { accessToken, refreshToken } = StorageKeys;
  const { getItem } = secureStore;
  const read = jest.spyOn(secureStore, 'getItem');
  for (const locked of [accessToken, refreshToken]) {
    read.mockImplementation((key) =>
      key === locked ? Promise.reject(new Error('locked')) : getItem(key),
    );
    await disturb({ path: `home\\?${locked}`, status: 401, times: 1 });
    await expect(home(locked)).rejects.toThrow('locked');
  }
  read.mockRestore();
  expect(await seenRequests(`home\\?${accessToken}`)).toEqual([]);
});

test('the next member keeps his own tokens, and the call of the last one fails', async () => {
  const renew = KeycloakHelper.prototype.refreshToken;
  const renewal = jest.spyOn(KeycloakHelper.prototype, 'refreshToken');
  let next: unknown[] = [];
  renewal.mockImplementationOnce(async function (this: KeycloakHelper, token) {
    const answer = await renew.call(this, token);
    await logIn('0600000001');
    next = await tokens();
    return answer;
  });
  await disturb({ path: 'home\\?displaced', status: 401, times: 1 });
  await expect(home('displaced')).rejects.toMatchObject({ response: { status: 401 } });
  expect(renewal).toHaveBeenCalledTimes(1);
  expect(await tokens()).toEqual(next);
  renewal.mockRestore();
});

test('calls that are refused together all go on', async () => {
  const marks = ['together1', 'together2', 'together3'];
  for (const mark of marks) await disturb({ path: `home\\?${mark}`, status: 401, times: 1 });
  const calls = marks.map((mark) => home(mark));
  for (const call of calls) await expect(call).resolves.toMatchObject({ status: 200 });
});

test('a member whose phone has lost his access token gets another one', async () => {
  await deleteItemFor(StorageKeys.accessToken);
  const calls = ['lost1', 'lost2'].map((mark) => home(mark));
  for (const call of calls) await expect(call).resolves.toMatchObject({ status: 200 });
  expect(await tokens()).toEqual([expect.any(String), expect.any(String)]);
});

test('a renewal changes only what it brings', async () => {
  const before = await tokens();
  const clientId = await valueForKey(StorageKeys.clientId);
  const renewal = jest.spyOn(KeycloakHelper.prototype, 'refreshToken');
  const answer = (data: unknown) =>
    renewal.mockResolvedValueOnce({ status: 200, data: data as LoginData, headers: {} });
  for (const useless of [null, '<html>', {}, { access_token: 'a' }]) {
    answer(useless);
    await disturb({ path: 'home\\?useless', status: 401, times: 1 });
    await expect(home('useless')).rejects.toMatchObject({ response: { status: 401 } });
    expect(await tokens()).toEqual(before);
  }

  const [access_token, refresh_token] = before;
  answer({ access_token, refresh_token: `${refresh_token}2` });
  await disturb({ path: 'home\\?little', status: 401, times: 1 });
  await home('little');
  expect(await tokens()).toEqual([access_token, `${refresh_token}2`]);
  expect(await valueForKey(StorageKeys.clientId)).toBe(clientId);
  renewal.mockRestore();
});

test('a visitor is told the refusal itself', async () => {
  await deleteItemsFor([StorageKeys.accessToken, StorageKeys.refreshToken]);
  await expect(home('visitor')).rejects.toMatchObject({ response: { status: 401 } });
  expect(await seenRequests('home\\?visitor')).toHaveLength(1);
});

test('tokens of a login that was never finished keep no visitor from his calls', async () => {
  await saveItem(StorageKeys.accessToken, '"old"');
  await saveItem(StorageKeys.refreshToken, '"old"');
  await expect(fetchData.accountExist('0600000001')).resolves.toMatchObject({ data: true });
  const file = { uri: 'data:image/png;base64,', name: 'cin.png', type: 'image/png' };
  const upload = { index: 0, name: 'cin.png', code: 'CIN', file };
  const { data } = await fetchData.uploadOfflinePecFile(upload, jest.fn());
  expect(data.fileId).toEqual(expect.any(Number));

  // For a member the session is over instead.
  await saveItem(StorageKeys.userInfo, '{"adherent":{"adherentNumber":1007}}');
  await expect(fetchData.accountExist('0600000001')).rejects.toMatchObject({
    response: { data: { error_description: 'Token is not active' } },
  });
  await deleteItemFor(StorageKeys.userInfo);
});

test('calls without the member’s token fail with their own refusal', async () => {
  const before = await tokens();
  await disturb({ path: 'faq-categories', status: 401, times: 1 });
  await expect(fetchData.getFaq()).rejects.toMatchObject({ response: { status: 401 } });
  expect(await tokens()).toEqual(before);
});

test('what arrives after a logout is dropped', async () => {
  const before = await tokens();
  await disturb({ path: 'home\\?late', delay: 300, status: 401, times: 1 });
  const call = home('late');
  endSession();
  await expect(call).rejects.toMatchObject({ response: { status: 401 } });
  expect(await tokens()).toEqual(before);
  // The stored token may be the next member's by then.
  const bodies = (await seenRequests('openid-connect/token')).map(({ body }) => body);
  expect(bodies).not.toContainEqual(expect.objectContaining({ refresh_token: before[1] }));

  await disturb({ path: 'home\\?answered', delay: 300, times: 1 });
  const answered = home('answered');
  endSession();
  await expect(answered).rejects.toThrow('session has ended');
});

test('a lost connection and a slow server have names that the alerts know', async () => {
  await disturb({ path: 'home\\?cut', cut: true, times: 1 });
  // jsdom would keep the timer of a time limit, and this process with it.
  const unlimited = { onUploadProgress: jest.fn() };
  await expect(home('cut', unlimited)).rejects.toMatchObject({
    message: 'Network Error',
    response: undefined,
  });

  const limit = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'timeout')!;
  const setLimit = jest.spyOn(XMLHttpRequest.prototype, 'timeout', 'set');
  setLimit.mockImplementation(function (this: XMLHttpRequest, milliseconds) {
    limit.set!.call(this, milliseconds / 400);
  });
  await disturb({ path: 'home\\?slow', delay: 300, times: 2 });
  await expect(home('slow')).rejects.toMatchObject({ code: 'ECONNABORTED', response: undefined });
  // Uploads take as long as they need.
  await expect(home('slow', unlimited)).resolves.toBeDefined();
  expect(setLimit.mock.calls).toEqual([[40_000], [0]]);
  setLimit.mockRestore();
});

test('a web page in place of an answer is a failure, even where nobody reads the answer', async () => {
  const body = '\n<!DOCTYPE html><title>Request rejected</title>';
  await disturb({ path: 'annulerPec', status: 200, body, times: 1 });
  const cancelling = fetchData.cancelPec({ motif: '', numeroDeclaration: '1' });
  await expect(cancelling).rejects.toMatchObject({ name: 'ApiError', response: undefined });
});

test('the headers say who asks, and in which language', async () => {
  const ask = (mark: string, options: object) =>
    requestAPI({ method: 'get', urlString: `${healthUrl`who`}?${mark}`, ...options }).catch(
      () => {},
    );
  const [stored] = await tokens();
  const all = { token: 'given', useAppAuthCredentials: true, deviceId: 'phone' };
  Object.assign(AppConfig, { app_username: 'app', app_password: 'é' });
  await ask('own', { useAppAuthCredentials: true });
  await ask('given', all);
  i18n.changeLanguage('ar');
  await ask('stored', { ...all, useBearerToken: true });
  i18n.changeLanguage('fr');
  await deleteItemFor(StorageKeys.accessToken);
  await ask('nobody', { useBearerToken: true });

  const requests = await seenRequests('who\\?');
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

test('an expired token at the servers is renewed too', async () => {
  await expireTokens('access');
  await expect(home('expired')).resolves.toMatchObject({ status: 200 });
});
