import type { Database } from './types';

const name = 'faqDatabase';

/** The result of a request, once it has one. */
const resultOf = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

function open(): Promise<IDBDatabase> {
  const request = indexedDB.open(name, 1);
  request.onupgradeneeded = () => request.result.createObjectStore(name, { keyPath: '_id' });
  return resultOf(request);
}

/** Open for one step only: another tab may want to change or delete it. */
async function use<Result>(
  mode: IDBTransactionMode,
  step: (records: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  const opened = await open();
  try {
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
