/*
 * Checks what loading a member's record leaves behind: the card for the login screen, the flag of
 * biometric login, and nothing at all of a member who is refused.
 */
import { logIn as openSession } from '../../../tools/jest/standIn';
import { BiometricsHelper } from '../../core/services/BiometricsHelper';
import { StorageKeys } from '../../core/storage/StorageKeys';
import { saveItem, valueForKey } from '../../core/storage/storage';
import { keyValueStore } from '../../platform/keyValueStore';
import { loadMember } from './loadMember';

test('the record of a member settles whose biometric login is saved', async () => {
  const credentials = { username: '0600000001', password: '' };
  await saveItem(StorageKeys.loginCredentials, JSON.stringify(credentials));
  const helper = BiometricsHelper.getInstance();
  // The other member comes first: the flag has to be off for 0600000004 while the credentials of
  // 0600000001 are saved, and on for their owner.
  for (const [phone, isOwn] of [
    ['0600000004', false],
    ['0600000001', true],
  ] as const) {
    await openSession(phone);
    expect((await loadMember())?.phone).toBe(phone);
    expect(helper.activateBiometryButton).toBe(isOwn);
    expect(await valueForKey(StorageKeys.principalBenifitInfos)).toMatchObject({
      adherentPhoneNumber: phone,
    });
  }
});

test('the record of a member who is refused is never stored', async () => {
  await openSession('0600000007');
  // The spy starts after the login, so only writes from here on count.
  const write = jest.spyOn(keyValueStore, 'setItem');
  await loadMember(() => false);
  expect(write).not.toHaveBeenCalledWith(StorageKeys.userInfo, expect.anything());
  expect(await valueForKey(StorageKeys.refreshToken)).toBeNull();
});
