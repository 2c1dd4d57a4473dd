/*
 * Checks the storage functions against the two stores beneath them. Values travel as JSON text,
 * secret keys go to the secure store alone, secrets of an earlier installation are cleared at the
 * first start, and a read or write that fails does not reach the caller.
 */
import { keyValueStore } from '../../platform/keyValueStore';
import { secureStore } from '../../platform/secureStore';
import { deleteItemsFor, forgetRemovedApp, saveItem, valueForKey } from './storage';

test('a value is read as the JSON that it was stored as', async () => {
  const cases: [stored: string | undefined, value: unknown][] = [
    [JSON.stringify('0612'), '0612'],
    ['true', true],
    ['false', false],
    ['0612', null],
    ['', null],
    [undefined, null],
  ];
  // '0612' without quotes is no JSON, since a number can't begin with a zero, and so reads as
  // null.
  for (const [stored, value] of cases) {
    await saveItem('some key', stored);
    expect(await valueForKey('some key')).toBe(value);
  }
  // The last case saved undefined, which must leave no entry behind.
  expect(await keyValueStore.getItem('some key')).toBeNull();
});

test('tokens and credentials never reach plain storage', async () => {
  const keys = [
    'ACCESS_TOKEN',
    'REFRESH_TOKEN',
    'OLD_USER_DATA',
    'encodedPassword',
    'loginCredentials',
  ];
  // 'EMAIL' is no secret. It is here so that one removal has to cover both kinds of key.
  for (const key of [...keys, 'EMAIL']) await saveItem(key, '"secret"');
  for (const key of keys) {
    expect(await keyValueStore.getItem(key)).toBeNull();
    expect(await secureStore.getItem(key)).toBe('"secret"');
  }
  await deleteItemsFor([...keys, 'EMAIL']);
  for (const key of [...keys, 'EMAIL']) expect(await valueForKey(key)).toBeNull();
});

test('the first start after an installation finds no secrets of an earlier one', async () => {
  const key = 'loginCredentials';
  await saveItem(key, '"secret"');
  await saveItem('language', 'fr');
  await forgetRemovedApp();
  expect(await valueForKey(key)).toBe('secret');
  // What an iPhone does when the app is removed.
  await keyValueStore.multiRemove(await keyValueStore.getAllKeys());
  // Only the plain store was emptied since the first call, so its emptiness is what marks a new
  // installation.
  await forgetRemovedApp();
  expect(await valueForKey(key)).toBeNull();
});

test('a store that fails is like an empty one', async () => {
  jest.spyOn(keyValueStore, 'getItem').mockRejectedValueOnce(new Error('full'));
  expect(await valueForKey('EMAIL')).toBeNull();
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('full'));
  await expect(saveItem('EMAIL', '1')).resolves.toBeUndefined();
});
