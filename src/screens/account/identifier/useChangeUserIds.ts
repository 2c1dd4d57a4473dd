/*
 * Takes a change of login from the typed number to what is stored on the phone. On opening, the
 * present login is read into the form; `sendCode` then validates the form and asks for a code, and
 * once that is sent the step becomes 'code'. An accepted code leads to `changeIdsFinalize`, which
 * has the servers make the change, brings the phone in line with it and sets `changed`. The screen
 * takes that as the sign to show the pop-ups.
 */
import { useEffect, useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { type Rules, useForm } from '../../../core/forms/useForm';
import { type Requests, useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { changeAdherent } from '../../../core/session/memberRecord';
import { rememberedMember } from '../../../shared/login/rememberedMember';
import { inputValidator } from '../../../ui/validators/inputValidator';
import type { Changed } from '../kit/change/Change';
import { dropCredentials } from '../kit/change/dropCredentials';
import { useOneTimeCode } from '../kit/code/useOneTimeCode';
import { useSteps } from '../kit/page/useSteps';
import { readLogin } from '../kit/readLogin';

type Fields = {
  /** The phone number that the member logs in with; null when it can't be told. */
  currentId: string | null;
  newId: string | null;
};

const rules: Rules<Fields> = {
  currentId: inputValidator.phoneNumber,
  // Judged against the present login, so that one has to be in the form first.
  newId: (newId, { currentId }) => inputValidator.newPhoneNumber(newId, currentId),
};

type Step = 'number' | 'code';

/**
 * 'number' has no entry, as no step comes before it.
 */
const stepBefore: Partial<Record<Step, Step>> = { code: 'number' };

/** Moves a member who is logged in to another phone number. */
export function useChangeUserIds(componentId: string, requests: Requests) {
  const { step, setStep, goBack } = useSteps(componentId, 'number', stepBefore);
  const { form, inputError, onChange, passes } = useForm<Fields>({ currentId: null, newId: null });
  const [changed, setChanged] = useState<Changed | null>(null);
  const phone = form.newId ?? '';

  // What the phone does by itself shows no spinner.
  const { load: readPhone } = useRequests();
  // When the reading fails, `currentId` stays null and so `canSend` stays false.
  useEffect(() => {
    const show = (login: string | null) => onChange('currentId', login);
    readPhone('login', readLogin, show, () => undefined);
  }, [readPhone, onChange]);

  const code = useOneTimeCode(requests, {
    send(attempts) {
      // The first sending has 0 attempts behind it; from 1 on it counts as sending again.
      fireTag(
        attempts === 0 ? AnalyticsTags.changeIdWithNewOne : AnalyticsTags.changeIdsReSendCode,
      );
      return fetchData.changeUserIds({ newId: phone });
    },
    onSent: () => setStep('code'),
    check: (verificationCode) => fetchData.changeIdsOTP({ phone, verificationCode }),
    onAccepted: changeIdsFinalize,
  });

  function changeIdsFinalize(verificationCode: string) {
    const finalize = async () => {
      // Has to come first: if it throws, nothing below runs, and the phone keeps the credentials
      // and the member that go with the old number.
      await fetchData.changeIdsFinalize({ newLogin: phone, verificationCode });
      // The answer is kept because the credentials are gone after this, so AfterChange can't look
      // for them any more.
      const hadBiometry = await dropCredentials();
      // New ones take their login from there.
      await changeAdherent({ phone });
      // With biometric login, or the question whether it is to go on, nobody has to be remembered.
      if (hadBiometry) await rememberedMember.keepLogin();
      else await rememberedMember.changeLogin(phone, form.currentId);
      return { hadBiometry };
    };
    requests.send('new login', finalize, setChanged);
  }

  return {
    step,
    form,
    inputError,
    otp: code.otp,
    changed,
    canSend: form.currentId !== null && form.newId !== null,
    onChange: (newId: string) => onChange('newId', newId),
    sendCode() {
      if (passes(rules)) code.send();
    },
    onGoBackClick() {
      // Clears the code before the return to the number, since another number may be typed there.
      if (step === 'code') code.clear();
      goBack();
    },
  };
}

export type UserIdsChange = ReturnType<typeof useChangeUserIds>;
