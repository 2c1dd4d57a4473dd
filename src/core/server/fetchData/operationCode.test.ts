/*
 * Checks that an operation code needs a stored member number; the refusal is tried first, before
 * one is saved.
 */
import { StorageKeys } from '../../storage/StorageKeys';
import { saveItem } from '../../storage/storage';
import { operationCode } from './operationCode';

test('only a member has an operation code', async () => {
  await expect(operationCode('202603101015')).rejects.toThrow('No member');
  await saveItem(StorageKeys.clientId, '1004');
  expect(await operationCode('202603101015')).toBe('202603101015_1004');
});
