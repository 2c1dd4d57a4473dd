/*
 * Runs the move from the old login to a phone number as a chain of steps: introduction, contact,
 * code, welcome. The form supplies the number, useOneTimeCode sends and checks the code, and an
 * accepted code leads to the final request, after which the phone's own records are changed. Each
 * step is set only by the callback of the one before it.
 */
import { useEffect, useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { useForm } from '../../../core/forms/useForm';
import { type Requests, useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { rememberedMember } from '../../../shared/login/rememberedMember';
import { dropCredentialsOf } from '../kit/change/dropCredentials';
import { useOneTimeCode } from '../kit/code/useOneTimeCode';
import { type Contact, contactRules } from '../kit/joining/contactRules';
import { enterSpace } from '../kit/joining/enterSpace';
import { readLogin } from '../kit/readLogin';

type UpdateAccountStep = 'introduction' | 'contact' | 'code' | 'welcome';

const emptyForm: Contact = { phoneNumber: null, email: null };

/** What the phone keeps of the login that is no more. */
async function forgetLogin(oldLogin: string | null, phone: string): Promise<void> {
  await rememberedMember.changeLogin(phone, oldLogin);
  if (oldLogin) await dropCredentialsOf(oldLogin);
}

/** Moves a member from an e-mail address to a phone number; the password stays. */
export function useUpdateAccount(password: string, requests: Requests) {
  const [step, setStep] = useState<UpdateAccountStep>('introduction');
  // Stays null if the login can't be read; the migration still works, but no stored credentials
  // are dropped.
  const [oldLogin, setOldLogin] = useState<string | null>(null);
  const { form, inputError, onChange, passes } = useForm(emptyForm);
  const phone = form.phoneNumber ?? '';

  // What the phone does by itself shows no spinner.
  const { load: readPhone } = useRequests();
  useEffect(() => {
    const prefill = (email: string | null) => {
      setOldLogin(email);
      onChange('email', email);
    };
    // A failure is swallowed on purpose: the e-mail field then just stays empty, and no alert
    // shows.
    readPhone('login', readLogin, prefill, () => undefined);
  }, [readPhone, onChange]);

  const code = useOneTimeCode(requests, {
    send: () => fetchData.userMigration({ phone }),
    onSent() {
      fireTag(AnalyticsTags.sendOtpVerificationCodeFromConnexion);
      setStep('code');
    },
    check: (verificationCode) => fetchData.userMigrationOTP({ phone, verificationCode }),
    onAccepted: finalizeUserMigrationApi,
  });

  function finalizeUserMigrationApi(verificationCode: string) {
    const finalize = async () => {
      // The server comes first. If it refuses, the await throws and the phone keeps its records of
      // the old login, which is still valid.
      await fetchData.userMigrationFinalize({ newLogin: phone, verificationCode });
      await forgetLogin(oldLogin, phone);
    };
    requests.send('new login', finalize, () => setStep('welcome'));
  }

  return {
    step,
    form,
    inputError,
    onChange,
    otp: code.otp,
    updateAccountInfo() {
      fireTag(AnalyticsTags.updateAccountInfo);
      setStep('contact');
    },
    sendCode() {
      // The rules are checked before anything is sent, so a bad number costs no message; onSent
      // then opens the code step.
      if (passes(contactRules)) code.send();
    },
    enter() {
      // Only the login is new: the password is the one this hook was given.
      enterSpace(requests, phone, password);
      fireTag(AnalyticsTags.dashbordAcceswithOldAccount);
    },
  };
}
