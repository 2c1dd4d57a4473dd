import type { SecureStore } from './types';

/** Some phones refuse values over 2 KB; a character takes up to 3 bytes there. */
const pieceLength = 600;

const pieceKey = (key: string, index: number) => (index === 0 ? key : `${key}.${index}`);

/**
 * Splits long texts over several entries of a store that only takes short ones. The first entry
 * starts with the number of pieces and a colon.
 */
export function inPieces(store: SecureStore): SecureStore {
  /** What can't be read any more can still be replaced and removed. */
  const countPieces = async (key: string) =>
    Number.parseInt((await store.getItem(key).catch(() => null)) ?? '0', 10) || 0;

  const removeFrom = async (key: string, first: number, end: number) => {
    for (let index = first; index < end; index += 1) await store.removeItem(pieceKey(key, index));
  };

  return {
    async getItem(key) {
      const first = await store.getItem(key);
      if (first === null) return null;
      const count = Number.parseInt(first, 10);
      let text = first.slice(first.indexOf(':') + 1);
      for (let index = 1; index < count; index += 1) {
        const piece = await store.getItem(pieceKey(key, index));
        if (piece === null) return null;
        text += piece;
      }
      return text;
    },

    async setItem(key, text) {
      const before = await countPieces(key);
      const count = Math.max(1, Math.ceil(text.length / pieceLength));
      // A text without its first piece counts as missing: a write that breaks off mixes nothing.
      if (before > 1) await store.removeItem(key);
      for (let index = count - 1; index >= 0; index -= 1) {
        const piece = text.slice(index * pieceLength, (index + 1) * pieceLength);
        await store.setItem(pieceKey(key, index), index === 0 ? `${count}:${piece}` : piece);
      }
      await removeFrom(key, count, before);
    },

    async removeItem(key) {
      await removeFrom(key, 0, Math.max(1, await countPieces(key)));
    },
  };
}
