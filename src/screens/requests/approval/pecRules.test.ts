/*
 * Checks the detail rules against tables of sample values, one table per field. A value counts as
 * accepted when its rule returns null.
 */
import dayjs from 'dayjs';
import { detailRules, emptyForm, type PecForm } from './pecRules';

/**
 * Counts back from today: 0 is today and -1 is tomorrow.
 */
const day = (back: number) => dayjs().subtract(back, 'day').format('DD-MM-YYYY');

// Dates pin both ends of the window: 89 days back passes, 90 fails.
test.each<[keyof typeof detailRules, Record<string, boolean>]>([
  [
    'benifitPhoneNumber',
    { '0512345678': true, '0712345678': true, '0812345678': false, '+212612345678': false },
  ],
  ['benifitEmail', { '': true, 'a@b.ma': true, 'a@b': false }],
  ['docterName', { A: true, '  ': false }],
  [
    'consultationDate',
    { [day(0)]: true, [day(89)]: true, [day(90)]: false, [day(-1)]: false, '31-02': false },
  ],
  [
    'frais',
    {
      150: true,
      '150.5': true,
      '.50': true,
      '.': false,
      abc: false,
      '1.500': false,
      '1.2.3': false,
    },
  ],
])('what %s may be', (field, cases) => {
  const accepted = Object.keys(cases).map((value) => {
    const rule = detailRules[field] as (value: string, form: PecForm) => string | null;
    return [value, rule(value, emptyForm) === null];
  });
  // Comparing whole tables makes a failure name the wrong value.
  expect(Object.fromEntries(accepted)).toEqual(cases);
});
