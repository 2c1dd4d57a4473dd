import { useCallback, useEffect, useRef, useState } from 'react';
import { type ErrorApiResponse, errorApiHelper, noError } from '../errors/errorApiHelper';
import { ApiError } from '../server/http';
import { currentSession } from '../session/session';

type Run = <Answer>(
  /** Names what the request is for; each purpose has one request at a time. */
  purpose: string,
  call: () => Promise<Answer>,
  /** Throws for an answer that the screen can't use: that is a failure, too. */
  onAnswer: (answer: Answer) => void,
  /** Takes the place of the alert that shows a failure; `alert` shows it all the same. */
  onFailure?: (error: unknown, alert: () => void) => void,
) => void;

export type Requests = {
  /** The purposes whose requests the member waits for. */
  pending: ReadonlySet<string>;
  isLoading: boolean;
  /** The last failure, as `ErrorApiModal` shows it. */
  errorApiResponse: ErrorApiResponse;
  hideError: () => void;
  /** For what changes something at the servers: a second tap sends nothing. */
  send: Run;
  /** For what the screen shows: a newer question takes the place of the one before. */
  load: Run;
  /** The same for what shows already: nobody waits for it, unless somebody did before. */
  update: Run;
};

/**
 * The requests of a screen. An answer that arrives when the screen has gone, its member has logged
 * out or a newer question was asked changes nothing.
 */
export function useRequests(): Requests {
  const running = useRef(new Map<string, object>());
  /** The purposes that `update` last asked for. */
  const quiet = useRef(new Set<string>());
  const [pending, setPending] = useState<ReadonlySet<string>>(new Set());
  const [errorApiResponse, setErrorApiResponse] = useState(noError);

  useEffect(() => {
    const requests = running.current;
    return () => requests.clear();
  }, []);

  const ask: Run = useCallback((purpose, call, onAnswer, onFailure) => {
    const request = {};
    const session = currentSession();
    const showPending = () =>
      setPending(new Set([...running.current.keys()].filter((one) => !quiet.current.has(one))));
    /** True for a request whose end still matters to somebody. */
    const end = () => {
      if (running.current.get(purpose) !== request) return false;
      running.current.delete(purpose);
      showPending();
      return session === currentSession();
    };
    running.current.set(purpose, request);
    showPending();
    const fail = (error: unknown) => {
      const alert = () => {
        // It says little of a fault in the app itself: whoever builds the screen has to see that.
        if (__DEV__ && !(error instanceof ApiError)) console.warn(error);
        errorApiHelper(error, setErrorApiResponse);
      };
      if (onFailure) onFailure(error, alert);
      else alert();
    };
    // A call that cannot even be made and an answer that cannot be used fail like any other.
    new Promise<Parameters<typeof onAnswer>[0]>((resolve) => resolve(call()))
      .then(
        (answer) => {
          if (end()) onAnswer(answer);
        },
        (error) => {
          if (end()) throw error;
        },
      )
      .catch(fail);
  }, []);

  const load: Run = useCallback(
    (purpose, ...request) => {
      quiet.current.delete(purpose);
      ask(purpose, ...request);
    },
    [ask],
  );

  const update: Run = useCallback(
    (purpose, ...request) => {
      if (!running.current.has(purpose)) quiet.current.add(purpose);
      ask(purpose, ...request);
    },
    [ask],
  );

  const send: Run = useCallback(
    (purpose, ...request) => {
      if (!running.current.has(purpose)) load(purpose, ...request);
    },
    [load],
  );

  const hideError = useCallback(
    () => setErrorApiResponse((shown) => ({ ...shown, showAlert: false })),
    [],
  );
  return { pending, isLoading: pending.size > 0, errorApiResponse, hideError, send, load, update };
}
