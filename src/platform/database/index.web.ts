/*
 * Keeps the texts in IndexedDB, as records of the form `{ _id, data }`. Each call opens the
 * database, makes one request in a transaction of its own and closes it again.
 */
import { openDatabase, resultOf } from '../indexedDb';
import type { Database } from './types';

const name = 'faqDatabase';

/** Open for one step only: another tab may want to change or delete it. */
async function use<Result>(
  mode: IDBTransactionMode,
  step: (records: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  const opened = await openDatabase(name, name, { keyPath: '_id' });
  try {
    // The `await` holds back `finally`: without it the database would be told to close before the
    // request is answered.
    return await resultOf(step(opened.transaction(name, mode).objectStore(name)));
  } finally {
    opened.close();
  }
}

export const database: Database = {
  get: async (id) =>
    (await use<{ data: string } | undefined>('readonly', (records) => records.get(id)))?.data ??
    null,
  put: async (id, text) => {
    await use('readwrite', (records) => records.put({ _id: id, data: text }));
  },
  clear: async () => {
    await use('readwrite', (records) => records.clear());
  },
};
