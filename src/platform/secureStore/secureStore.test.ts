import { inOrder } from './inOrder';
import { inPieces } from './inPieces';
import type { SecureStore } from './types';

/** A store that is slow to write and refuses long texts, like some phones. */
function strictStore() {
  const texts = new Map<string, string>();
  const store: SecureStore = {
    getItem: async (key) => texts.get(key) ?? null,
    async setItem(key, text) {
      await new Promise((resolve) => setTimeout(resolve, 5));
      if (Buffer.byteLength(text) > 2048) throw new Error('too long');
      texts.set(key, text);
    },
    removeItem: async (key) => void texts.delete(key),
  };
  return { texts, store };
}

test('a long text comes back whole and leaves nothing behind', async () => {
  const { texts, store } = strictStore();
  const pieces = inPieces(store);
  for (const text of ['é'.repeat(5000), 'court', '', 'ا'.repeat(601), '2:x']) {
    await pieces.setItem('token', text);
    expect(await pieces.getItem('token')).toBe(text);
  }
  await pieces.setItem('token', 'x'.repeat(3000));
  await pieces.removeItem('token');
  expect(texts.size).toBe(0);
  expect(await pieces.getItem('token')).toBeNull();
});

test('a write that breaks off leaves no mixture of two texts', async () => {
  const { store } = strictStore();
  const pieces = inPieces(store);
  await pieces.setItem('token', 'a'.repeat(1800));
  const { setItem } = store;
  store.setItem = (key, text) =>
    key === 'token' ? Promise.reject(new Error('full')) : setItem(key, text);
  await expect(pieces.setItem('token', 'b'.repeat(1800))).rejects.toThrow('full');
  expect(await pieces.getItem('token')).toBeNull();
});

test('a removal asked for during a write removes what is written', async () => {
  const { store } = strictStore();
  const ordered = inOrder(inPieces(store));
  const writing = ordered.setItem('token', 'x'.repeat(3000));
  await ordered.removeItem('token');
  await writing;
  expect(await ordered.getItem('token')).toBeNull();
});

test('an operation that fails does not stop the next one', async () => {
  const { store } = strictStore();
  const ordered = inOrder(store);
  await expect(ordered.setItem('token', 'x'.repeat(3000))).rejects.toThrow('too long');
  await ordered.setItem('token', 'y');
  expect(await ordered.getItem('token')).toBe('y');
});
