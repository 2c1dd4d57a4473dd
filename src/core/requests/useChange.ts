import { useEffect, useRef } from 'react';
import { currentSession } from '../session/session';
import { tellOfChange } from './changes';

/**
 * Wraps the calls that change what other screens show. `tellOthers` brings those below up to date as
 * soon as a call has succeeded, whoever is there to see it; `useChanges` does so for lists that were
 * opened since. A call that failed may have arrived all the same: they hear of it when its screen is
 * left, whichever way.
 */
export function useChange(tellOthers: () => void = () => undefined) {
  const untold = useRef<() => void>(undefined);
  useEffect(() => () => untold.current?.(), []);

  return <Answer>(call: () => Promise<Answer>) =>
    async (): Promise<Answer> => {
      const session = currentSession();
      const tell = () => {
        if (session !== currentSession()) return;
        tellOthers();
        tellOfChange();
      };
      untold.current = undefined;
      try {
        const answer = await call();
        tell();
        return answer;
      } catch (error) {
        untold.current = tell;
        throw error;
      }
    };
}
