import { type TextKey, translate } from '../../core/i18n/translate';
import * as rules from './fieldRules';

/** Whether a field is in error. The date rule puts its message there; null is a valid date. */
export type ValidatorResult<Fault = boolean> = {
  shouldDisplayError: Fault;
  /** Empty when there is nothing to say. */
  errorMessage?: string;
};

const messageFor = (value: string, fault: TextKey | false) => {
  if (!rules.isFilled(value)) return translate('input_fill_the_field');
  return fault ? translate(fault) : '';
};

const accountNumberLength = 24;

/** The rules of forms that only colour a wrong field. */
export const pecInputValidator = {
  email(value: string): ValidatorResult {
    const isRight = rules.isEmail(value);
    return {
      shouldDisplayError: !isRight,
      errorMessage: messageFor(value, !isRight && 'input_invalid_mail'),
    };
  },

  /** Ten digits without separators; a number in another form gets no message. */
  phoneNumber(value: string): ValidatorResult {
    const isRight = rules.hasPhoneNumber(value);
    return {
      shouldDisplayError: !isRight || value.length !== 10,
      errorMessage: messageFor(value, !isRight && 'input_invalid_phone_number'),
    };
  },

  defaultInput: (value: string): ValidatorResult => ({
    shouldDisplayError: !rules.isFilled(value),
    errorMessage: messageFor(value, false),
  }),

  ribInput: (value: string): ValidatorResult => ({
    shouldDisplayError: value.length !== accountNumberLength,
  }),

  dateInput(value: string, days?: number): ValidatorResult<string | null> {
    const fault = rules.dateFault(value, days);
    return { shouldDisplayError: fault && translate(fault) };
  },
};
