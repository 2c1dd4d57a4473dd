/*
 * Pins down what each field accepts and when a step's button turns green, two questions with
 * different answers. `accepts` runs one field's rule on an otherwise empty form; the last test
 * asks `statesNotEmpty`, which looks only at whether fields are filled.
 */
import dayjs from 'dayjs';
import { emptyForm, type OfflineForm } from './offlineRequest';
import { statesNotEmpty, stepValidators } from './pecOfflineValidator';

/**
 * A negative count lies ahead: `day(-1)` is tomorrow.
 */
const day = (back: number) => dayjs().subtract(back, 'day').format('DD-MM-YYYY');

type Field = keyof OfflineForm;

/** What the fields of a step may be, the others being as they are at the start. */
const accepts = (field: Field, changes: Partial<OfflineForm>) => {
  const form = { ...emptyForm, ...changes };
  // Finds the step by its rule, `companyValue` giving `identity`. The `!` holds only for a field
  // that some step has a rule for.
  const step = Object.values(stepValidators).find((one) => one[field])!;
  const rule = step[field] as (value: unknown, form: OfflineForm) => string | null;
  return rule(form[field], form) === null;
};

// The dates sit on the edges of the window: for the care, 89 days back passes and 90 does not.
test.each<[Field, right: (string | null)[], wrong: (string | null)[]]>([
  ['benifitphoneNumberValue', ['0612345678', '0712345678'], [null, '', '0512345678', '061234567']],
  ['companyValue', ['A'], [null, '', '  ']],
  ['benifitNameValue', ['A'], [null, '', '  ']],
  ['birthDateValue', [day(0), '14-03-1984'], [null, '', day(-1), '31-02-1984', '01-01-1899']],
  ['consultationDate', [day(0), day(89)], [null, '', day(90), day(-1)]],
  ['engagedFees', ['1500', '12.50', '.5', '12.'], [null, '', '.', 'abc', '12.500']],
])('what %s may be', (field, right, wrong) => {
  // The filter keeps the order, so equality with `right` proves both halves at once, and a failure
  // lists the values that were accepted.
  const accepted = [...right, ...wrong].filter((value) => accepts(field, { [field]: value }));
  expect(accepted).toEqual(right);
});

test('only a spouse or a child has to be named', () => {
  const named = (benifitType: OfflineForm['benifitType'], childName: string | null) =>
    accepts('childName', { benifitType, childName });
  expect([named('myself', null), named('conjoint', ''), named('child', 'Lina')]).toEqual([
    true,
    false,
    true,
  ]);
});

test('a cleared text counts as filled, a cleared date does not', () => {
  // '1' is no valid date, yet it will do: only being filled matters here.
  const identity = { ...emptyForm, companyValue: '', benifitNameValue: '', birthDateValue: '1' };
  expect(statesNotEmpty.identity(identity)).toBe(true);
  expect(statesNotEmpty.identity({ ...identity, birthDateValue: '' })).toBe(false);

  const service: OfflineForm = {
    ...emptyForm,
    benifitType: 'myself',
    prestationType: 'OPT',
    consultationDate: '1',
    engagedFees: '',
  };
  expect(statesNotEmpty.service(service)).toBe(true);
  // The name is still null in the empty form, so a change to `child` alone makes the step
  // incomplete.
  expect(statesNotEmpty.service({ ...service, benifitType: 'child' })).toBe(false);
  expect(statesNotEmpty.service({ ...service, consultationDate: '' })).toBe(false);
});
