import { keyValueStore } from '../../platform/keyValueStore';
import { secureStore } from '../../platform/secureStore';
import type { Shape } from '../server/shapes';
import { StorageKeys } from './StorageKeys';

/** These five never touch plain storage, whoever reads or writes them. */
const secureKeys: ReadonlySet<string> = new Set([
  StorageKeys.accessToken,
  StorageKeys.refreshToken,
  StorageKeys.userData,
  StorageKeys.encodedPassword,
  StorageKeys.loginCredentials,
]);

const storeOf = (key: string) => (secureKeys.has(key) ? secureStore : keyValueStore);

/** Plain text under a key; fails with the store's error. */
export const readText = (key: string) => storeOf(key).getItem(key);
export const writeText = (key: string, text: string) => storeOf(key).setItem(key, text);
export const removeText = (key: string) => storeOf(key).removeItem(key);

/** Stores a text as it is: callers encode first where the key holds JSON. No value removes the key. */
export async function saveItem(key: string, value: string | undefined): Promise<void> {
  try {
    await (value === undefined ? removeText(key) : writeText(key, value));
  } catch {
    // The previous value stays; readers treat a missing one as never stored.
  }
}

/**
 * The JSON value under a key; null when there is none, or none that makes sense. Fails with the
 * store: what a locked phone does not give out is still there. `shape` is for what came from the
 * servers: an earlier version may have kept anything.
 */
export async function storedValue<T = unknown>(key: string, shape?: Shape<T>): Promise<T | null> {
  const text = await readText(key);
  try {
    const value = JSON.parse(text ?? 'null');
    return shape && value !== null ? shape(value) : value;
  } catch {
    return null;
  }
}

/** The same for those who can do without: null, too, when the store fails. */
export const valueForKey = <T = unknown>(key: string, shape?: Shape<T>): Promise<T | null> =>
  storedValue(key, shape).catch(() => null);

export async function deleteItemFor(key: string): Promise<void> {
  try {
    await removeText(key);
  } catch {
    // Nothing that a member could do about it.
  }
}

/** Removes several keys, each from its own store. Failures are ignored. */
export async function deleteItemsFor(keys: readonly string[]): Promise<void> {
  const plain = keys.filter((key) => !secureKeys.has(key));
  const secure = keys.filter((key) => secureKeys.has(key));
  await Promise.allSettled([keyValueStore.multiRemove(plain), ...secure.map(deleteItemFor)]);
}

/**
 * An iPhone keeps the secrets of an app that is removed: whoever installs it next must not find them.
 * Runs before anything is stored.
 */
export async function forgetRemovedApp(): Promise<void> {
  const keys = await keyValueStore.getAllKeys().catch(() => null);
  if (keys?.length === 0) await deleteItemsFor([...secureKeys]);
}
