/*
 * Runs the phone's database code against a real SQLite engine in memory, so that its SQL is tested
 * and not only its calls.
 */
import { database } from '.';

/** The phone's database, played by that of Node: the statements are run for real. */
jest.mock('expo-sqlite', () => ({
  openDatabaseAsync: async () => {
    const { DatabaseSync } = require('node:sqlite') as typeof import('node:sqlite');
    const opened = new DatabaseSync(':memory:');
    return {
      execAsync: async (statements: string) => opened.exec(statements),
      runAsync: async (statement: string, ...values: (string | number)[]) =>
        opened.prepare(statement).run(...values),
      // Node gives undefined where no row matches; the `?? null` turns that into null.
      getFirstAsync: async (statement: string, ...values: (string | number)[]) =>
        opened.prepare(statement).get(...values) ?? null,
    };
  },
}));

test('keeps one text for each id until it is cleared', async () => {
  expect(await database.get(1)).toBeNull();
  await database.put(1, 'l’ancien');
  // The same id again: this long text has to replace the first one, not fail on the primary key.
  await database.put(1, 'x'.repeat(3_000_000));
  // Values are bound, so this stays a text. Were it run as SQL, the table would be gone for the
  // calls below.
  await database.put(2, '"); DROP TABLE faqDatabase; --');
  expect((await database.get(1))?.length).toBe(3_000_000);
  await database.clear();
  expect(await database.get(2)).toBeNull();
});
