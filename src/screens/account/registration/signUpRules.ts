import type { Rules } from '../../../core/forms/useForm';
import { inputValidator } from '../../../ui/validators/inputValidator';
import { type Contact, contactRules } from '../kit/joining/contactRules';

export type SignUpForm = Contact & {
  /** Which number of his membership the person types. */
  isMatriculeSelected: boolean;
  affilaitionValueOrMatriculeValue: string | null;
  /** The card that takes the place of both. */
  cin: string | null;
  /** "DD-MM-YYYY". */
  birthDateValue: string | null;
  acceptedLegalNotice: boolean;
  /** The card that goes into the account. */
  newCin: string | null;
};

export const emptyForm: SignUpForm = {
  isMatriculeSelected: false,
  affilaitionValueOrMatriculeValue: null,
  cin: null,
  birthDateValue: null,
  acceptedLegalNotice: false,
  newCin: null,
  phoneNumber: null,
  email: null,
};

/** The two ways to identify oneself, each by a field of its own. */
export type Identifier = 'affilaitionValueOrMatriculeValue' | 'cin';

export const identityRules = (identifier: Identifier): Rules<SignUpForm> => ({
  [identifier]: inputValidator.defaultInput,
  birthDateValue: inputValidator.birthDate,
});

export const isIdentityFilled = (form: SignUpForm, identifier: Identifier) =>
  Boolean(form[identifier] && form.birthDateValue && form.acceptedLegalNotice);

export const accountRules: Rules<SignUpForm> = {
  ...contactRules,
  newCin: inputValidator.defaultInput,
};

/** Who the person says he is. A number that was not asked for is null. */
export function identityOf(form: SignUpForm) {
  const number = form.affilaitionValueOrMatriculeValue || null;
  return {
    cardId: form.cin?.toUpperCase() || null,
    birthdate: form.birthDateValue ?? '',
    hrNumber: form.isMatriculeSelected ? number : null,
    insuredNumber: form.isMatriculeSelected ? null : number,
  };
}
