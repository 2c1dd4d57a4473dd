/*
 * Checks the grouping by age against a fixed today, so the results don't depend on the day of the
 * run.
 */
import { dateGroups } from './dateGroups';

/** The dates of each group; today is 10 March. */
const grouped = (...received: (string | null | undefined)[]) =>
  Object.fromEntries(
    dateGroups(received, (date) => date, '10/03/2025').map(({ title, data }) => [title, data]),
  );

test('folders are grouped by the days since their date, in the order that they came', () => {
  const dates = [
    '01/02/2024',
    '10/03/2025',
    '03/03/2025',
    '02/03/2025',
    '09/03/2025',
    '08/03/2025',
  ];
  // The week reaches back seven days: 3 March is still in it, while 2 March, eight days ago, is
  // older.
  expect(grouped(...dates)).toEqual({
    pec_today_pec: ['10/03/2025'],
    pec_yesterday_pec: ['09/03/2025'],
    pec_week_pec: ['03/03/2025', '08/03/2025'],
    pec_older_pec: ['01/02/2024', '02/03/2025'],
  });
});

test('a folder of a later day, or of a day that can’t be read, is in no group', () => {
  expect(grouped('11/03/2025', 'hier')).toEqual({});
});

test('a folder that has no date yet comes first, under no day', () => {
  // Calls `dateGroups` itself, because `grouped` would turn the missing title into a key named
  // "undefined" and its object would be compared without regard to order.
  const groups = dateGroups(['10/03/2025', null, undefined, ''], (date) => date, '10/03/2025');
  expect(groups).toEqual([
    { data: [null, undefined, ''] },
    { title: 'pec_today_pec', data: ['10/03/2025'] },
  ]);
});
