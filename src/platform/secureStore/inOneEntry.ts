import type { SecureStore } from './types';

/** Where an earlier version put the pieces of a long text, after the first one. */
const pieceKey = (key: string, index: number) => `${key}.${index}`;

/**
 * Keeps each text in an entry of its own: whatever ends a write, the old text or the new one is there.
 * An entry starts with a number and a colon. It is 1, or that of the pieces of an earlier version.
 */
export function inOneEntry(store: SecureStore): SecureStore {
  /** The last one goes first: those that an interruption leaves are found again. */
  async function removePieces(key: string, index = 1): Promise<void> {
    const piece = pieceKey(key, index);
    if ((await store.getItem(piece)) === null) return;
    await removePieces(key, index + 1);
    await store.removeItem(piece);
  }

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
      await store.setItem(key, `1:${text}`);
      // The text is kept by now, and the next write tries again.
      await removePieces(key).catch(() => undefined);
    },

    async removeItem(key) {
      await store.removeItem(key);
      await removePieces(key);
    },
  };
}
