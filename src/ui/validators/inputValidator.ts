import { type TextKey, translate } from '../../core/i18n/translate';
import * as rules from './fieldRules';

type Value = string | null;

/** The text of a field that was never touched is null: it is missing, whatever else is asked. */
const required = (value: Value, isRight: (text: string) => boolean, fault: TextKey) => {
  if (value === null) return translate('input_error_is_empty');
  return isRight(value) ? null : translate(fault);
};

const GsmPhoneNumber = (value: Value) =>
  required(value, rules.hasGsmNumber, 'input_error_invalid_gsm_phone_number');

/** The rules of form fields: null for a value that may be sent, else what to show under it. */
export const inputValidator = {
  password: (value: Value) =>
    value !== null && rules.isPassword(value)
      ? null
      : translate('input_error_invalid_password_regex'),

  retapedPassword: (value: Value, password: Value) =>
    required(value, (text) => text === password, 'input_error_invalid_confirm_password'),

  phoneNumber: (value: Value) =>
    required(value, rules.hasMobileNumber, 'input_error_invalid_phone_number'),

  GsmPhoneNumber,

  newPhoneNumber: (value: Value, currentLogin?: Value) =>
    GsmPhoneNumber(value) ??
    required(value, (text) => text !== currentLogin, 'input_error_invalid_new_phone_number'),

  /** A form that has no such field passes nothing, and nothing is missing. */
  defaultInput: (value?: Value) =>
    value === undefined ? null : required(value, rules.isFilled, 'input_error_is_empty'),

  email: (value: Value) =>
    required(value, (text) => rules.isEmail(text.trim()), 'input_error_invalid_email'),

  engagedFees(value: Value) {
    if (value === '') return translate('input_error_is_empty');
    return value !== null && rules.isAmount(value)
      ? null
      : translate('input_error_invalid_engaged_fees');
  },

  defaultInputWithMinLength: (value: Value, length: number) =>
    required(value, (text) => text.length >= length, 'input_error_invalid_min_length'),

  internationalPhoneNumber: (value: Value) =>
    required(value, rules.hasInternationalNumber, 'input_error_invalid_international_phone_number'),

  /** The servers compare it with their records, whatever these hold: only its form is checked. */
  birthDate: (value: Value) => required(value || null, rules.isWrittenAsDate, 'input_invalid_date'),

  dateInput(value: Value, days?: number) {
    const fault = rules.dateFault(value, days);
    return fault && translate(fault);
  },
};
