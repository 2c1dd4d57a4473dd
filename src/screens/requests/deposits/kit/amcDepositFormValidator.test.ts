/*
 * Checks the faults that the validator finds field by field, and when a form looks ready. A row of
 * the table names a field, the limit in days, and pairs of a value and its expected fault, where
 * null means accepted.
 */
import dayjs from 'dayjs';
import { amcDepositFormValidator } from './amcDepositFormValidator';
import { type DepositForm, emptyForm } from './depositForm';

/**
 * Counts from today, so the limits hold whenever the test runs; a negative number lies ahead, as
 * day(-1) is tomorrow.
 */
const day = (back: number) => dayjs().subtract(back, 'day').format('DD-MM-YYYY');

const missing = 'Ce champ est obligatoire';
const late = 'La date limite de dépôt est dépassée';
const noAmount = 'Saisissez le montant exact des frais engagés (Exemple XX.XX)';

// The limit itself still passes: with 89 days, day(89) is accepted and day(90) is late.
test.each<[keyof DepositForm, days: number, [value: string | null, fault: string | null][]]>([
  [
    'amcNature',
    89,
    [
      [null, missing],
      ['DENTAL', null],
    ],
  ],
  [
    'medecin',
    89,
    [
      [null, missing],
      ['  ', missing],
      ['A', null],
    ],
  ],
  [
    'dateConsultation',
    89,
    [
      [day(0), null],
      [day(89), null],
      [day(90), late],
    ],
  ],
  [
    'dateConsultation',
    179,
    [
      [null, missing],
      ['', missing],
      [day(179), null],
      [day(180), late],
      [day(-1), 'La date saisie est invalide'],
      ['12-13-2026', 'Le format de la date est incorrect'],
      ['31-02-2026', 'Le format de la date est incorrect'],
    ],
  ],
  [
    'frais',
    89,
    [
      [null, noAmount],
      ['', missing],
      ['12.50', null],
      ['1.000', noAmount],
      ['12.', null],
      ['.5', null],
      ['.', noAmount],
      ['1.234.56', noAmount],
      ['12a', noAmount],
    ],
  ],
])('what %s may be, with %i days', (field, days, cases) => {
  // Each result is paired with its value again, so a failure shows which value caused it.
  const rule = amcDepositFormValidator.formValidator(days)[field] as (value: unknown) => unknown;
  expect(cases.map(([value]) => [value, rule(value)])).toEqual(cases);
});

test('a form looks ready when nothing was left out, whatever it says', () => {
  const filled = { ...emptyForm, amcNature: 'OPTICAL', medecin: '', frais: '' } as const;
  // The cleared doctor and fees count as filled, so the date alone decides: "31" passes, though it
  // is no full date.
  const looksReady = (dateConsultation: string | null) =>
    amcDepositFormValidator.statesNotEmpty({ ...filled, dateConsultation });
  expect([null, '', '31'].map(looksReady)).toEqual([false, false, true]);
});
