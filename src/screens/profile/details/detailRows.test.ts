/*
 * Checks the rows through their values alone, flattened in reading order; the labels and the date
 * flag are not covered.
 */
import type { Adherent } from '../../../core/server/records/member';
import { profileDetailListItemGenerator } from './detailRows';

/**
 * Two values for each row, so index 3 is the second value of the second row: the contract.
 */
const valuesOf = (userInfo: Partial<Adherent>) =>
  profileDetailListItemGenerator(userInfo as Adherent).flatMap((row) => [
    row.firstValue,
    row.secondValue,
  ]);

// 'salma.bennani' is exactly 13 characters, so the address is cut right before its '@'. The empty
// `client` counts as unknown.
test('the personal information is cut to what a row holds, and says what is not known', () => {
  const known = { email: 'salma.bennani@exemple.ma', adherentNumber: 1001, client: '' };
  const unknown = '-';
  expect(valuesOf({ ...known, category: 'A1', contractNumber: 77100 })).toEqual([
    ...[unknown, unknown],
    ...['1001', 'A1/77100'],
    ...[unknown, unknown],
    ...['salma.bennani...', unknown],
  ]);
  expect(valuesOf({ contractNumber: 77100 })[3]).toBe('77100');
  expect(valuesOf({})[3]).toBe(unknown);
});
