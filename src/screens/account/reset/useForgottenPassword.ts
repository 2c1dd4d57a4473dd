/*
 * Runs the reset of a forgotten password from the phone number to the new password. A code is
 * asked for and checked through `useOneTimeCode`, whose callbacks move `step` on; the final
 * request sends the code once more along with the password. After that the phone's stored
 * credentials are dropped, and `success` makes the screen show its message. `finish` then leaves
 * the screen.
 */
import { useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { type Rules, useForm } from '../../../core/forms/useForm';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import type { Requests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { inputValidator } from '../../../ui/validators/inputValidator';
import { dropCredentialsOf } from '../kit/change/dropCredentials';
import { useOneTimeCode } from '../kit/code/useOneTimeCode';
import { useNewPassword } from '../kit/newPassword/useNewPassword';
import { useSteps } from '../kit/page/useSteps';

export type ResetProps = ScreenProps<'ForgotPassword'>;

export type ResetStep = 'phone' | 'code' | 'password';

/**
 * 'phone' has no entry, since no step comes before it.
 */
const stepBefore: Partial<Record<ResetStep, ResetStep>> = { code: 'phone', password: 'code' };

type Fields = { phoneNumber: string | null };

const rules: Rules<Fields> = { phoneNumber: inputValidator.phoneNumber };

/** Gives a member who can't log in a new password, once a code has proved that the phone is his. */
export function useForgottenPassword(props: ResetProps, requests: Requests) {
  // `data` prefills the number. `otherData` makes `canSend` true even while the number is null;
  // the rules still decide in `sendCode`.
  const { componentId, data = null, otherData = false, refresh } = props;
  const { step, setStep, goBack } = useSteps(componentId, 'phone', stepBefore);
  const { form, inputError, onChange, passes } = useForm<Fields>({ phoneNumber: data });
  const password = useNewPassword();
  // One object, so the message and the choice of its text arrive in the same render.
  const [success, setSuccess] = useState({ isShown: false, isRemoveLoginCredentials: false });
  const phone = form.phoneNumber ?? '';

  const code = useOneTimeCode(requests, {
    send(attempts) {
      // `attempts` is 0 at the first sending; another value marks a repeat.
      fireTag(
        attempts === 0
          ? AnalyticsTags.forgotPasswordSendCode
          : AnalyticsTags.forgotPasswordReSendCode,
      );
      return fetchData.resetPasswordRequest({ phone });
    },
    onSent: () => setStep('code'),
    check: (verificationCode) => fetchData.resetPasswordCheck({ phone, verificationCode }),
    onAccepted: () => setStep('password'),
  });

  return {
    step,
    form,
    inputError,
    onChange,
    password,
    otp: code.otp,
    success,
    canSend: otherData || form.phoneNumber !== null,
    sendCode() {
      if (passes(rules)) code.send();
    },
    finalizePwdResetingApi(newPassword: string) {
      fireTag(AnalyticsTags.forgotPwdConfirmButton);
      // Read at the tap, so the request carries the code as it stood then.
      const verificationCode = code.otp.codeVerifacationValue;
      // The credentials go after the server's yes, because a refused reset must leave the stored
      // login in place. The result of `dropCredentialsOf` becomes `isRemoveLoginCredentials`.
      const finalize = async () => {
        await fetchData.finalizePwdReseting({ verificationCode, password: newPassword, phone });
        return dropCredentialsOf(phone);
      };
      requests.send('new password', finalize, (isRemoveLoginCredentials) =>
        setSuccess({ isShown: true, isRemoveLoginCredentials }),
      );
    },
    /** The phone's button: the typed code stays. */
    goBack,
    onGoBackClick() {
      // From 'password' the code is kept, so the member finds it again in its step.
      if (step === 'code') code.clear();
      goBack();
    },
    finish() {
      // The spread keeps the other flag, so the wording does not switch while the message closes.
      setSuccess({ ...success, isShown: false });
      pop(componentId);
      // Runs after the screen has been told to close, and only if the opener gave a `refresh`.
      refresh?.();
    },
  };
}
