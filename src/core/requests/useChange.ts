import { useEffect, useRef } from 'react';
import { isRefusal } from '../server/http';
import { currentSession } from '../session/session';
import { tellOfChange, useChanges } from './changes';

const ignore = () => undefined;

/**
 * Wraps the calls that change what other screens show. Those hear of it through `useChanges`, as soon
 * as a call has succeeded and whoever is there to see it. A call that failed may have arrived all the
 * same, unless the servers have refused it: they hear of it when its screen is left, whichever way.
 *
 * `refresh` is what the screen below does when its member is about to come back with something new.
 * `update` is for a screen that shows what it changes: it runs after changes that were made elsewhere.
 */
export function useChange(refresh: () => void = ignore, update: () => void = ignore) {
  const own = useChanges(update);
  const isLeft = useRef(false);
  const untold = useRef<() => void>(undefined);
  useEffect(
    () => () => {
      isLeft.current = true;
      untold.current?.();
    },
    [],
  );

  return <Answer>(call: () => Promise<Answer>) =>
    async (): Promise<Answer> => {
      const session = currentSession();
      const tell = () => {
        if (session === currentSession()) tellOfChange(own);
      };
      try {
        const answer = await call();
        untold.current = undefined;
        if (!isLeft.current && session === currentSession()) refresh();
        tell();
        return answer;
      } catch (error) {
        if (!isRefusal(error)) {
          untold.current = tell;
          if (isLeft.current) tell();
        }
        throw error;
      }
    };
}

export type Changing = ReturnType<typeof useChange>;
