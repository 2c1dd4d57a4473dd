import { useRef, useState } from 'react';
import { errorAlertOf, isSessionExpired } from '../../../../core/errors/errorApiHelper';
import type { Requests } from '../../../../core/requests/useRequests';
import type { ApiResponse } from '../../../../core/server/http';
import type { OtpSendResponse } from '../../../../core/server/records/account';
import { cellCount } from './CodeCells';

type Attempts = OtpSendResponse['attempts'];

type Flow = {
  /**
   * Has a code sent by SMS, the first time and again. `attempts` says how often that could still be
   * done after the last time, 0 before the first; `isResend` that "Renvoyer" was tapped.
   */
  send: (attempts: Attempts, isResend: boolean) => Promise<ApiResponse<OtpSendResponse>>;
  /** A code is on its way: its step shows, or goes on showing. */
  onSent: () => void;
  check: (code: string) => Promise<unknown>;
  /** May make the next request at once: the spinner stays. */
  onAccepted: (code: string) => void;
};

const nothingSent: { apiAttempts: Attempts; resendAt: number } = { apiAttempts: 0, resendAt: 0 };

/** Proves by a code that a phone is the member's. All that belongs to it outlives its step. */
export function useOneTimeCode({ send: request, load }: Requests, flow: Flow) {
  const [sent, setSent] = useState(nothingSent);
  const [showRemainingAttemps, setShowRemainingAttemps] = useState(false);
  const [otpVerficationCodeValue, setCode] = useState('');
  const [errorOtpCode, setErrorOtpCode] = useState(false);
  /** A field may report the same code twice. */
  const typed = useRef('');

  function type(code: string) {
    if (code === typed.current) return;
    typed.current = code;
    setCode(code);
    if (code.length === cellCount) check(code);
  }

  function check(code: string) {
    setErrorOtpCode(false);
    const refuse = (error: unknown, alert: () => void) => {
      // Without a session every code would be refused.
      if (isSessionExpired(errorAlertOf(error))) alert();
      else setErrorOtpCode(true);
    };
    // In place of a new code that is still being asked for: this one has come.
    load(
      'one-time code',
      () => flow.check(code),
      () => flow.onAccepted(code),
      refuse,
    );
  }

  function send(isResend = false) {
    const apply = ({ data: { countDown, attempts } }: ApiResponse<OtpSendResponse>) => {
      setSent({ apiAttempts: attempts, resendAt: Date.now() + countDown * 1000 });
      flow.onSent();
    };
    request('one-time code', () => flow.send(sent.apiAttempts, isResend), apply);
  }

  return {
    send: () => send(),
    /** Empties the cells, for a member who goes back to the step before. */
    clear() {
      typed.current = '';
      setCode('');
      setErrorOtpCode(false);
    },
    /** What `OtpStep` shows. */
    otp: {
      codeVerifacationValue: otpVerficationCodeValue,
      onChangeOtpVerificationInput: type,
      errorInput: errorOtpCode,
      attempts: sent.apiAttempts,
      resendAt: sent.resendAt,
      showRemainingAttemps,
      contDown() {
        setShowRemainingAttemps(true);
        send(true);
      },
    },
  };
}

export type OneTimeCode = ReturnType<typeof useOneTimeCode>;
