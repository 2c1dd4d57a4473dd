/*
 * Keeps texts in IndexedDB, encrypted with AES-GCM. The key is made when it is first needed and
 * read from the database at each use. `inOrder` runs one operation at a time, so two first writes
 * here can't each make a key and leave one text unreadable.
 */
import { openDatabase, resultOf } from '../indexedDb';
import { inOrder } from './inOrder';
import type { SecureStore } from './types';

/**
 * The browser's database holds the encrypted texts next to a key that no script can export.
 */
const databaseName = 'secure-store';
/**
 * It lies among the texts, so no text may be kept under this name.
 */
const keyName = 'encryption key';

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

let database: Promise<IDBDatabase> | undefined;

/**
 * Gives a new transaction each time: one ends by itself when it has no request left, as it would
 * while the encryption is awaited.
 */
async function texts(mode: IDBTransactionMode): Promise<IDBObjectStore> {
  database ??= openDatabase(databaseName, 'texts');
  return (await database).transaction('texts', mode).objectStore('texts');
}

async function encryptionKey(): Promise<CryptoKey> {
  const stored: CryptoKey | undefined = await resultOf((await texts('readonly')).get(keyName));
  if (stored) return stored;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await resultOf((await texts('readwrite')).put(made, keyName));
  return made;
}

export const secureStore: SecureStore = inOrder({
  async getItem(key) {
    const sealed: Sealed | undefined = await resultOf((await texts('readonly')).get(key));
    if (!sealed) return null;
    const { iv, data } = sealed;
    const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await encryptionKey(), data);
    return new TextDecoder().decode(text);
  },

  async setItem(key, text) {
    // AES-GCM must not use an iv twice with the same key, so each write makes one and stores it
    // for reading.
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await encryptionKey(),
      new TextEncoder().encode(text),
    );
    await resultOf((await texts('readwrite')).put({ iv, data } satisfies Sealed, key));
  },

  async removeItem(key) {
    await resultOf((await texts('readwrite')).delete(key));
  },
});
