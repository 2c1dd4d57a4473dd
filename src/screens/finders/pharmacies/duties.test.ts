/*
 * Six pharmacies spread as 1, 1 and 4, so null and missing codes join the last card.
 */
import type { OnDutyPharmacy } from '../../../core/server/records/finders';
import { duties, pharmaciesOn } from './duties';

test('every pharmacy is on one card', () => {
  const found = ['1', '2', '3', '0', null, undefined].map((JOUR) => ({ JOUR }) as OnDutyPharmacy);
  expect(duties.map((duty) => pharmaciesOn(duty, found).length)).toEqual([1, 1, 4]);
});
