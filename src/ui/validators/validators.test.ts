/*
 * Tests the two validator tables with rows of input and expected fault. The rules of
 * inputValidator answer with a message or null, those of pecInputValidator with an object. Dates
 * run through both tables at once, since both lean on the same `dateFault`, and a timed test
 * guards the patterns against very long input.
 */
import dayjs from 'dayjs';
import type { TextKey } from '../../core/i18n/translate';
import { inputValidator } from './inputValidator';
import { pecInputValidator } from './pecInputValidator';

// With `translate` returning its key, the rows can name the fault itself and don't depend on a
// language. Jest lifts this call above the imports, so the validators get the mock too.
jest.mock('../../core/i18n/translate', () => ({ translate: (key: TextKey) => key }));

/**
 * Dates are counted from today, so the range rows don't age. A negative number lies ahead:
 * `daysAgo(-1)` is tomorrow.
 */
const daysAgo = (days: number, format = 'DD-MM-YYYY') =>
  dayjs().subtract(days, 'day').format(format);

type Rule = keyof typeof inputValidator;
type Case = [rule: Rule, inputs: unknown[], fault: TextKey | null];

const empty = 'input_error_is_empty';

describe('inputValidator', () => {
  // The phone patterns aren't anchored, so a number inside other text passes, and "+33/612345678"
  // passes with eleven digits where ten are asked. Which fault a missing value gets depends on the
  // rule: null is "empty" for most, but "invalid" for `password` and `engagedFees`, while '' is
  // "empty" for `engagedFees` and "invalid" for `email`. In `newPhoneNumber` the form is judged
  // first, so "06123" is reported as malformed although it also equals the current login.
  test.each<Case>([
    ['password', ['Abcdefgh12'], null],
    ['password', ['Abcdefg@1!'], null],
    ['password', ['abcdefgh12'], 'input_error_invalid_password_regex'],
    ['password', ['Abcdefghij'], 'input_error_invalid_password_regex'],
    ['password', ['Abcdefgh1'], 'input_error_invalid_password_regex'],
    ['password', ['Abcdefgh1#'], 'input_error_invalid_password_regex'],
    ['password', [null], 'input_error_invalid_password_regex'],
    ['retapedPassword', [null, 'Abcdefgh12'], empty],
    ['retapedPassword', ['Abcdefgh12', 'Abcdefgh12'], null],
    ['retapedPassword', ['abcdefgh12', 'Abcdefgh12'], 'input_error_invalid_confirm_password'],
    ['phoneNumber', ['+2126 12 34 56 78'], null],
    ['phoneNumber', ['00212712-345_678'], null],
    ['phoneNumber', ['tél. 0612345678 (soir)'], null],
    ['phoneNumber', ['0512345678'], 'input_error_invalid_phone_number'],
    ['phoneNumber', [null], empty],
    ['GsmPhoneNumber', ['0612345678'], null],
    ['GsmPhoneNumber', ['0712/34/56/78'], null],
    ['GsmPhoneNumber', ['+212612345678'], 'input_error_invalid_gsm_phone_number'],
    ['GsmPhoneNumber', ['061234567'], 'input_error_invalid_gsm_phone_number'],
    ['newPhoneNumber', ['0612345678', '0612345678'], 'input_error_invalid_new_phone_number'],
    ['newPhoneNumber', ['06123', '06123'], 'input_error_invalid_gsm_phone_number'],
    ['newPhoneNumber', ['0612345678'], null],
    ['newPhoneNumber', [null], empty],
    ['defaultInput', ['   '], empty],
    ['defaultInput', [null], empty],
    ['defaultInput', [' a '], null],
    ['defaultInput', [], null],
    ['email', [' sara.alami+sante@lumo.co.ma '], null],
    ['email', ['sara@lumo'], 'input_error_invalid_email'],
    ['email', [''], 'input_error_invalid_email'],
    ['engagedFees', ['12.50'], null],
    ['engagedFees', ['12500'], null],
    ['engagedFees', ['12.'], null],
    ['engagedFees', ['.5'], null],
    // "12 500", once its blank has become a point.
    ['engagedFees', ['12.500'], 'input_error_invalid_engaged_fees'],
    ['engagedFees', ['.500'], 'input_error_invalid_engaged_fees'],
    ['engagedFees', ['.'], 'input_error_invalid_engaged_fees'],
    ['engagedFees', ['12,50'], 'input_error_invalid_engaged_fees'],
    ['engagedFees', ['1.2.3'], 'input_error_invalid_engaged_fees'],
    ['engagedFees', [null], 'input_error_invalid_engaged_fees'],
    ['engagedFees', [''], empty],
    ['defaultInputWithMinLength', ['123456789', 10], 'input_error_invalid_min_length'],
    ['defaultInputWithMinLength', ['1234567890', 10], null],
    ['defaultInputWithMinLength', [null, 10], empty],
    ['internationalPhoneNumber', ['+33/612345678'], null],
    ['internationalPhoneNumber', ['612345678'], 'input_error_invalid_international_phone_number'],
  ])('%s of %j gives %s', (rule, inputs, fault) => {
    // The rules take different parameters, so TypeScript can't call their union with a plain list;
    // the cast gives them one signature.
    const check = inputValidator[rule] as (...inputs: unknown[]) => string | null;
    expect(check(...inputs)).toBe(fault);
  });

  // JavaScript's Date turns 31-02-2024 into 2 March; the day 2 is not 31, so the date is invalid,
  // and that is found before any range is looked at. With 89 days both ends count: 89 days ago and
  // today pass, 90 days ago and tomorrow don't. Without a number of days tomorrow passes too.
  test.each([
    [null, 89, empty],
    ['', 89, empty],
    ['2024-03-05', undefined, 'input_invalid_date'],
    ['05-03-2100', undefined, 'input_invalid_date'],
    ['31-02-2024', undefined, 'input_invalid_date'],
    ['31-02-2024', 365000, 'input_invalid_date'],
    [daysAgo(-1), undefined, null],
    [daysAgo(-1), 89, 'input_invalid_date_range_after'],
    [daysAgo(0), 89, null],
    [daysAgo(89), 89, null],
    [daysAgo(90), 89, 'input_invalid_date_range_before'],
    [daysAgo(90, 'DD/MM/YYYY'), 89, 'input_invalid_date_range_before'],
  ])('the date %s with %s days gives %s in both tables', (value, days, fault) => {
    expect(inputValidator.dateInput(value, days)).toBe(fault);
    // This table takes no null; '' yields the same fault.
    expect(pecInputValidator.dateInput(value ?? '', days).shouldDisplayError).toBe(fault);
  });

  // A pattern that retries a long run from each of its positions needs about the square of its
  // length, ten billion steps for 100,000 characters, and would break the limit of one second. The
  // results don't matter here, only the time.
  test('a long text is judged at once', () => {
    const start = performance.now();
    const digits = '1'.repeat(100_000);
    for (const text of [
      `${digits}x`,
      `${digits}@`,
      `06${' '.repeat(100_000)}`,
      `0${'/0'.repeat(50_000)}`,
    ]) {
      inputValidator.engagedFees(text);
      inputValidator.email(text);
      inputValidator.phoneNumber(text);
      inputValidator.internationalPhoneNumber(text);
      inputValidator.password(text);
      pecInputValidator.phoneNumber(text);
    }
    expect(performance.now() - start).toBeLessThan(1000);
  });
});

describe('pecInputValidator', () => {
  // Unlike the other table, `email` doesn't trim, so a trailing blank is an error. "+212612345678"
  // matches the phone pattern but has 13 characters, hence an error with an empty message.
  test.each([
    ['email', 'sara@lumo.ma', false, ''],
    ['email', 'sara@lumo.ma ', true, 'input_invalid_mail'],
    ['email', '', true, 'input_fill_the_field'],
    ['phoneNumber', '0512345678', false, ''],
    ['phoneNumber', '+212612345678', true, ''],
    ['phoneNumber', '06 12 34 56 78', true, ''],
    ['phoneNumber', '0812345678', true, 'input_invalid_phone_number'],
    ['phoneNumber', '   ', true, 'input_fill_the_field'],
    ['defaultInput', '  ', true, 'input_fill_the_field'],
    ['defaultInput', 'Dr Alami', false, ''],
    ['ribInput', '1'.repeat(23), true, undefined],
    ['ribInput', '1'.repeat(24), false, undefined],
    ['ribInput', '1'.repeat(25), true, undefined],
  ] as const)('%s of "%s"', (rule, value, shouldDisplayError, errorMessage) => {
    // `toEqual` treats an undefined property as absent, which the `ribInput` rows need: that rule
    // returns no `errorMessage` at all.
    expect(pecInputValidator[rule](value)).toEqual({ shouldDisplayError, errorMessage });
  });
});
