import { logIn as openSession } from '../../../tools/jest/standIn';
import { BiometricsHelper } from '../../core/services/BiometricsHelper';
import { StorageKeys } from '../../core/storage/StorageKeys';
import { saveItem, valueForKey } from '../../core/storage/storage';
import { loadMember } from './loadMember';

test('the record of a member settles whose biometric login is saved', async () => {
  const credentials = { username: '0600000001', password: '' };
  await saveItem(StorageKeys.loginCredentials, JSON.stringify(credentials));
  const helper = BiometricsHelper.getInstance();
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
