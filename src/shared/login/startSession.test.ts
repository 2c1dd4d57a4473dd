/*
 * Makes the saving of the password fail and expects `startSession` to resolve all the same, with
 * the access token stored: the tokens are saved first, and the rejection is swallowed.
 */
import { BiometricsHelper } from '../../core/services/BiometricsHelper';
import { StorageKeys } from '../../core/storage/StorageKeys';
import { valueForKey } from '../../core/storage/storage';
import { startSession } from './startSession';

test('a member gets in even if the phone can’t keep his password', async () => {
  const helper = BiometricsHelper.getInstance();
  jest.spyOn(helper, 'setUserPassword').mockRejectedValue(new Error());
  const login = { access_token: 'access', refresh_token: 'refresh', clientID: 1001 };
  await startSession(login, 'Salma2026');
  expect(await valueForKey(StorageKeys.accessToken)).toBe('access');
});
