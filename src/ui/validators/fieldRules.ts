import dayjs from 'dayjs';
import type { TextKey } from '../../core/i18n/translate';
import { emailPattern } from '../../core/validation/emailPattern';

/** A number of digits, each of them followed by any run of the separators. */
const digits = (count: number, separators: string) => `(\\d${separators}*){${count}}`;
const separators = '[ \\-_/]';

const patterns = {
  password: /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[A-Za-z\d@$!%*?&]{10,}$/,
  mobile: new RegExp(`(\\+212|0|00212)[67]${separators}*${digits(8, separators)}`),
  phone: new RegExp(`(\\+212|0)[567]${separators}*${digits(8, separators)}`),
  gsm: new RegExp(`0[67]${digits(8, '/')}`),
  international: new RegExp(digits(10, '/')),
  amount: /^(\d+(\.\d{0,2})?|\.\d{1,2})$/,
  date: /^(0[1-9]|[12]\d|3[01])[- /.](0[1-9]|1[012])[- /.]((19|20)\d\d)$/,
};

export const isFilled = (value: string) => /\S/.test(value);
export const isEmail = (value: string) => emailPattern.test(value);
export const isPassword = (value: string) => patterns.password.test(value);
/** The same for an iPhone that proposes a password. */
export const passwordRules =
  'minlength: 10; required: lower; required: upper; required: digit; allowed: [@$!%*?&];';

/** The text is written as a date; whether a calendar has that day is another question. */
export const isWrittenAsDate = (value: string) => patterns.date.test(value);

export const isAmount = (value: string) => patterns.amount.test(value);

/** The text holds a mobile number, national or with the country's prefix. */
export const hasMobileNumber = (value: string) => patterns.mobile.test(value);

/** The text holds a mobile or landline number that starts with 05, 06 or 07. */
export const hasPhoneNumber = (value: string) => patterns.phone.test(value);

/** The text holds ten digits that start with 06 or 07. */
export const hasGsmNumber = (value: string) => patterns.gsm.test(value);

/** The text holds ten digits. */
export const hasInternationalNumber = (value: string) => patterns.international.test(value);

/** The local start of the day that "DD-MM-YYYY" names; null for a day that no calendar has. */
function dayOf(value: string) {
  const [, day, month, year] = patterns.date.exec(value) ?? [];
  const date = dayjs(new Date(Number(year), Number(month) - 1, Number(day)));
  return date.date() === Number(day) ? date : null;
}

/**
 * What is wrong with a date typed as "DD-MM-YYYY". With a number of days, it has to be a day from
 * that many days ago to today.
 */
export function dateFault(value: string | null, days?: number): TextKey | null {
  if (!value) return 'input_error_is_empty';
  if (!patterns.date.test(value)) return 'input_invalid_date';
  const day = dayOf(value);
  if (!day) return 'input_invalid_date';
  if (!days) return null;
  const today = dayjs().startOf('day');
  if (day.isBefore(today.subtract(days, 'day'))) return 'input_invalid_date_range_before';
  return day.isAfter(today) ? 'input_invalid_date_range_after' : null;
}
