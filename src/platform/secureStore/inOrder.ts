import type { SecureStore } from './types';

/**
 * A write takes several steps, so a removal asked for right after it could overtake it and a
 * removed token would come back. One operation at a time keeps them in order.
 */
export function inOrder(store: SecureStore): SecureStore {
  let last: Promise<unknown> = Promise.resolve();
  const next = <T>(operation: () => Promise<T>): Promise<T> => {
    const result = last.then(operation);
    last = result.catch(() => undefined);
    return result;
  };
  return {
    getItem: (key) => next(() => store.getItem(key)),
    setItem: (key, text) => next(() => store.setItem(key, text)),
    removeItem: (key) => next(() => store.removeItem(key)),
  };
}
