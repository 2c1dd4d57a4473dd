import { useCallback, useEffect, useRef } from 'react';

type Update = () => void;

const listeners = new Set<Update>();

/** Called once the servers have taken a change. `own` listens for the screen that has made it. */
export function tellOfChange(own?: Update): void {
  for (const listener of listeners) if (listener !== own) listener();
}

/**
 * Runs `update` after each change that the member has made at the servers: he may have come here
 * while it was still on its way. Returns what listens.
 */
export function useChanges(update: Update): Update {
  const latest = useRef(update);
  latest.current = update;
  const listener = useCallback(() => latest.current(), []);
  useEffect(() => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  }, [listener]);
  return listener;
}
