import { useEffect } from 'react';

const listeners = new Set<() => void>();

/** `useChange` calls it for the requests that it wraps. */
export function tellOfChange(): void {
  for (const update of listeners) update();
}

/**
 * Runs `update` after each change that the member has made at the servers: he may have come here
 * while it was still on its way. `update` stays the same.
 */
export function useChanges(update: () => void): void {
  useEffect(() => {
    listeners.add(update);
    return () => {
      listeners.delete(update);
    };
  }, [update]);
}
