import { database } from '.';

/** The phone's database, played by that of Node: the statements are run for real. */
jest.mock('expo-sqlite', () => ({
  openDatabaseAsync: async () => {
    const { DatabaseSync } = require('node:sqlite') as typeof import('node:sqlite');
    const opened = new DatabaseSync(':memory:');
    return {
      execAsync: async (statements: string) => opened.exec(statements),
      runAsync: async (statement: string, ...values: string[]) =>
        opened.prepare(statement).run(...values),
      getFirstAsync: async (statement: string, ...values: string[]) =>
        opened.prepare(statement).get(...values) ?? null,
    };
  },
}));

test('keeps one text for each id until it is cleared', async () => {
  expect(await database.get('faq')).toBeNull();
  await database.put('faq', 'l’ancien');
  await database.put('faq', 'x'.repeat(3_000_000));
  await database.put('other', '"); DROP TABLE faqDatabase; --');
  expect((await database.get('faq'))?.length).toBe(3_000_000);
  await database.clear();
  expect(await database.get('other')).toBeNull();
});
