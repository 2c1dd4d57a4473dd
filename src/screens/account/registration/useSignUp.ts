/*
 * Keeps the state of the whole sign-up and moves it from step to step as the servers answer. The
 * identity is verified first; `registration` then sends it again with the contact data to get a
 * code, the code is checked, and `finalizeRegistration` sends code and password together. Form,
 * code and password stay in this hook to the end, because later requests reuse what earlier steps
 * collected. The steps that depend on a server change in success callbacks, so a failed request
 * leaves the person where he is.
 */
import { useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { useForm } from '../../../core/forms/useForm';
import type { Requests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { rememberedMember } from '../../../shared/login/rememberedMember';
import { useOneTimeCode } from '../kit/code/useOneTimeCode';
import { enterSpace } from '../kit/joining/enterSpace';
import { useNewPassword } from '../kit/newPassword/useNewPassword';
import { useSteps } from '../kit/page/useSteps';
import {
  accountRules,
  emptyForm,
  type Identifier,
  identityOf,
  identityRules,
  isIdentityFilled,
} from './signUpRules';

/** `alternative` takes the place of `identity` for a person who has no number at hand. */
export type SignUpStep = 'identity' | 'alternative' | 'contact' | 'code' | 'password' | 'welcome';

/** Where the arrow leads. The first step has none before it, and an account can't be undone. */
const stepBefore: Partial<Record<SignUpStep, SignUpStep>> = {
  alternative: 'identity',
  contact: 'identity',
  code: 'contact',
  password: 'code',
};

/** Makes an insured person a member who logs in with a phone number. */
export function useSignUp(componentId: string, requests: Requests) {
  const { send } = requests;
  const { step, setStep, goBack } = useSteps(componentId, 'identity', stepBefore);
  const { form, inputError, onChange, passes } = useForm(emptyForm);
  /** For who comes back to an emptied field: until he types again, a tap says what is missing. */
  const [isRecognised, setRecognised] = useState(false);
  const password = useNewPassword();
  const phone = form.phoneNumber ?? '';

  const code = useOneTimeCode(requests, {
    send(_, isResend) {
      // A resend fires two tags: its own and the one that the first sending fires too.
      if (isResend) fireTag(AnalyticsTags.resendOtpVerificationCode);
      fireTag(AnalyticsTags.sendOtpVerificationCode);
      // A resend repeats the whole registration, not just the code. An empty e-mail goes out as
      // null.
      return fetchData.registration({
        ...identityOf(form),
        newCardId: form.newCin ?? '',
        phone,
        email: form.email?.trim() || null,
      });
    },
    onSent: () => setStep('code'),
    check: (verificationCode) => fetchData.checkRegistration({ phone, verificationCode }),
    onAccepted: () => setStep('password'),
  });

  function verifyAccountsApi(identifier: Identifier) {
    // What was typed in the other view says nothing of the person.
    const other = identifier === 'cin' ? 'affilaitionValueOrMatriculeValue' : 'cin';
    // Sends a copy with the other identifier blanked, since `form` itself still holds it until the
    // answer has come. With `cin` 'ab1' and a leftover '2001', `cardId` is 'AB1' and both numbers
    // are null.
    const verify = () => fetchData.verifyAccounts(identityOf({ ...form, [other]: null }));
    send('identity', verify, () => {
      setRecognised(true);
      // Cleared in the form too, because `registration` builds its identity from the form and
      // would otherwise send both.
      onChange(other, null);
      // Proposes the card for the account; it can still be changed in the contact step. Without a
      // `cin`, an earlier `newCin` is left alone.
      if (form.cin) onChange('newCin', form.cin);
      setStep('contact');
    });
  }

  function finalizeRegistrationApi(newPassword: string) {
    fireTag(AnalyticsTags.confirmAccountCreation);
    // Both calls must succeed before the welcome shows. The account comes first, so the phone does
    // not remember a login that the server refused.
    const finalize = async () => {
      await fetchData.finalizeRegistration({
        verificationCode: code.otp.codeVerifacationValue,
        password: newPassword,
        phone,
      });
      await rememberedMember.changeLogin(phone);
    };
    send('account', finalize, () => setStep('welcome'));
  }

  function onGoBackClick() {
    // The arrow drops the typed code when it leaves this step; from 'password' back to 'code' the
    // code stays.
    if (step === 'code') code.clear();
    goBack();
  }

  return {
    step,
    form,
    inputError,
    onChange,
    password,
    otp: code.otp,
    onGoBackClick,
    // The consent has no rule in `identityRules`, so this check is what asks for it.
    canVerify: (identifier: Identifier) => isRecognised || isIdentityFilled(form, identifier),
    // For the fields of the identity. The contact step takes the plain `onChange`, which leaves
    // the recognition standing.
    onIdentityChange(...change: Parameters<typeof onChange>) {
      setRecognised(false);
      onChange(...change);
    },
    showAlternative() {
      fireTag(AnalyticsTags.identifieByCin);
      // The other view starts unrecognised, so its button waits for the card, the date and the
      // consent.
      setRecognised(false);
      setStep('alternative');
    },
    // The tags count taps, so they fire even when the rules then stop the request.
    verify(identifier: Identifier) {
      if (identifier === 'cin') {
        fireTag(AnalyticsTags.verifieCin);
      } else {
        fireTag(AnalyticsTags.verifieIds);
        fireTag(
          form.isMatriculeSelected
            ? AnalyticsTags.identifieByMatriculeId
            : AnalyticsTags.identifieByAffiliationNumber,
        );
      }
      if (passes(identityRules(identifier))) verifyAccountsApi(identifier);
    },
    sendCode() {
      if (passes(accountRules)) code.send();
    },
    finalizeRegistrationApi,
    enter() {
      fireTag(AnalyticsTags.dashbordAcceswithNewAccount);
      // Hands over the number and the password typed in earlier steps, which is why the hook holds
      // them until now.
      enterSpace(requests, phone, password.form.passwordValue ?? '');
    },
  };
}

/**
 * Derived from the hook's return value, so the views see a new member without a second type to
 * update.
 */
export type SignUpState = ReturnType<typeof useSignUp>;
