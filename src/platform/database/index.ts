/*
 * Keeps texts in one SQLite table, over one connection that all calls share. Each call first waits
 * for that connection, which the first of them opens, then runs a single statement with bound
 * values.
 */
import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';
import type { Database } from './types';

async function open(): Promise<SQLiteDatabase> {
  const opened = await openDatabaseAsync('faqDatabase.db');
  // Runs at every opening; IF NOT EXISTS leaves the rows of earlier starts alone.
  await opened.execAsync(
    'CREATE TABLE IF NOT EXISTS faqDatabase (_id INTEGER PRIMARY KEY NOT NULL, data TEXT); PRAGMA user_version = 1;',
  );
  return opened;
}

let opening: Promise<SQLiteDatabase> | undefined;

/** Opened at its first use, and tried anew when that fails. */
function opened(): Promise<SQLiteDatabase> {
  // The promise is kept, not its result, so calls that come while the database is still opening
  // share that one attempt.
  opening ??= open().catch((error) => {
    // Otherwise every later call would get the same rejected promise.
    opening = undefined;
    throw error;
  });
  return opening;
}

export const database: Database = {
  async get(id) {
    const record = await (await opened()).getFirstAsync<{ data: string }>(
      'SELECT data FROM faqDatabase WHERE _id = ?',
      id,
    );
    return record?.data ?? null;
  },
  async put(id, text) {
    await (await opened()).runAsync(
      'INSERT OR REPLACE INTO faqDatabase (_id, data) VALUES (?, ?)',
      id,
      text,
    );
  },
  async clear() {
    await (await opened()).runAsync('DELETE FROM faqDatabase');
  },
};
