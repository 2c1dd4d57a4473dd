/*
 * Holds the two inputs that both ways of identifying oneself share. They write through
 * `onIdentityChange`, so a change in either makes the sign-up forget that it recognised the
 * person.
 */
import { translate } from '../../../core/i18n/translate';
import { LegalNoticeAcceptance } from '../../../ui/consent/LegalNoticeAcceptance';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { ZaziDorivInput } from '../../../ui/inputs/ZaziDorivInput';
import type { SignUpState } from './useSignUp';

/**
 * `signUp` is the whole state of the hook, so an option keeps nothing of its own.
 */
export type OptionProps = { signUp: SignUpState; componentId: string };

export const BirthDate = ({ signUp }: Pick<OptionProps, 'signUp'>) => (
  <ZaziDorivInput
    type={InputTypes.datePicker}
    label={translate('sign-up-first-step-birth-date-label')}
    value={signUp.form.birthDateValue}
    onChange={(text) => signUp.onIdentityChange('birthDateValue', text)}
    inputError={signUp.inputError.birthDateValue}
  />
);

/**
 * `onIdentityChange` is handed down as it is, so the notice itself names the field it changes.
 */
export const Consent = ({ signUp, componentId }: OptionProps) => (
  <LegalNoticeAcceptance
    componentId={componentId}
    acceptedLegalNotice={signUp.form.acceptedLegalNotice}
    onChange={signUp.onIdentityChange}
  />
);
