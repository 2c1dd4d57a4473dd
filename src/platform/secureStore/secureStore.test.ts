/*
 * Checks that a text survives an interruption at any step and that operations keep their order.
 * `phoneStore` is a map whose changes fail after a given number; handing the same map to a new
 * store plays the next start of the app. What an earlier version kept in pieces has to stay
 * readable and go away completely.
 */
import { inOneEntry } from './inOneEntry';
import { inOrder } from './inOrder';
import type { SecureStore } from './types';

/** A phone's store, slow to write. It is no more after `end` changes. */
function phoneStore(texts = new Map<string, string>(), end = Number.POSITIVE_INFINITY) {
  let changes = 0;
  const change = async (work: () => unknown) => {
    await new Promise((resolve) => setTimeout(resolve, 1));
    // Looked at before counting: with an `end` of 2 two changes work and the third fails, with 0
    // none does.
    if (changes === end) throw new Error('The phone has ended the app');
    changes += 1;
    work();
  };
  const store: SecureStore = {
    getItem: async (key) => texts.get(key) ?? null,
    setItem: (key, text) => change(() => texts.set(key, text)),
    removeItem: (key) => change(() => texts.delete(key)),
  };
  return { texts, store };
}

/** What an earlier version kept of "premier deuxième troisième". */
const pieces = [
  ['token', '3:premier '],
  ['token.1', 'deuxième '],
  ['token.2', 'troisième'],
] as const;

test('a text comes back whole and leaves nothing behind', async () => {
  const { texts, store } = phoneStore();
  const whole = inOneEntry(store);
  // An empty text is kept as `1:` and is not a missing one. `2:x` becomes `1:2:x`, where only the
  // first colon ends the number.
  for (const text of ['é'.repeat(5000), 'court', '', '2:x']) {
    await whole.setItem('token', text);
    expect(await whole.getItem('token')).toBe(text);
  }
  await whole.removeItem('token');
  expect(texts.size).toBe(0);
  expect(await whole.getItem('token')).toBeNull();
});

test.each([
  ['in one entry', [['token', '1:premier deuxième troisième']] as const],
  ['in pieces', pieces],
])('whatever ends a change of a text %s, it is the old one or the new one', async (_, before) => {
  const old = 'premier deuxième troisième';
  // The three pieces take three changes: the first entry, then `token.2`, then `token.1`. The
  // first one already decides what is read, so the old text is expected at 0 only.
  for (let end = 0; end <= before.length; end += 1) {
    for (const [result, change] of [
      ['nouveau', (store: SecureStore) => store.setItem('token', 'nouveau')],
      [null, (store: SecureStore) => store.removeItem('token')],
    ] as const) {
      const { texts, store } = phoneStore(new Map(before), end);
      await change(inOneEntry(store)).catch(() => undefined);
      const restarted = inOneEntry(phoneStore(texts).store);
      expect([end, await restarted.getItem('token')]).toEqual([end, end === 0 ? old : result]);
      // Finds what the interruption left: after two changes `token.1` is still there, and the
      // search starts with it.
      await restarted.removeItem('token');
      expect(texts.size).toBe(0);
    }
  }
});

test('a removal asked for during a write removes what is written', async () => {
  const { store } = phoneStore();
  // The queue goes around the whole: a write with all its steps is one operation in it.
  const ordered = inOrder(inOneEntry(store));
  const writing = ordered.setItem('token', 'x');
  await ordered.removeItem('token');
  await writing;
  expect(await ordered.getItem('token')).toBeNull();
});

test('an operation that fails does not stop the next one', async () => {
  const { store } = phoneStore();
  const ordered = inOrder(store);
  // `inOrder` looks the method up on `store` at each call, so it meets this one.
  jest.spyOn(store, 'setItem').mockRejectedValueOnce(new Error('full'));
  await expect(ordered.setItem('token', 'x')).rejects.toThrow('full');
  await ordered.setItem('token', 'y');
  expect(await ordered.getItem('token')).toBe('y');
});
