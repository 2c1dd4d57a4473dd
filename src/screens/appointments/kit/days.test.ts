/*
 * Checks how the bookable days are grouped by month and how date texts of several forms are read.
 * The expected words are French, and `today` is passed in, so the results don't hang on the day of
 * the run.
 */
import { datesList, getDateAndTime } from './days';

// Each month is given as its title, the number of different days, the first and the last. From 20
// December that makes 12 + 31 + 17 = 60.
test.each([
  [
    'Sunday 20 December 2026',
    new Date(2026, 11, 20, 23, 59),
    [
      ['Décembre 2026', 12, '2026-12-20', '2026-12-31'],
      ['Janvier 2027', 31, '2027-01-01', '2027-01-31'],
      ['Février 2027', 17, '2027-02-01', '2027-02-17'],
    ],
  ],
  [
    '1 March 2026, before the clocks change',
    new Date(2026, 2, 1),
    [
      ['Mars 2026', 31, '2026-03-01', '2026-03-31'],
      ['Avril 2026', 29, '2026-04-01', '2026-04-29'],
    ],
  ],
  [
    '31 January 2027',
    new Date(2027, 0, 31, 12),
    [
      ['Janvier 2027', 1, '2027-01-31', '2027-01-31'],
      ['Février 2027', 28, '2027-02-01', '2027-02-28'],
      ['Mars 2027', 31, '2027-03-01', '2027-03-31'],
    ],
  ],
])('from %s, 60 days can be booked', (_, today, months) => {
  const list = datesList(today);
  expect(
    list.map(({ month, days }) => [
      month,
      new Set(days.map(({ dayValue }) => dayValue)).size,
      days[0]!.dayValue,
      days.at(-1)!.dayValue,
    ]),
  ).toEqual(months);
});

// The last two are made from local time, so they mean half past nine in whatever zone the tests
// run.
test.each([
  '2026-12-21 09:30:00',
  '2026-12-21T09:30',
  '2026-12-21 09:30:00.000',
  new Date(2026, 11, 21, 9, 30).toISOString(),
  new Date(2026, 11, 21, 9, 30).toISOString().replace('T', ' ').replace('Z', '+0000'),
])('%s is half past nine on that Monday', (date) => {
  expect(getDateAndTime(date)).toEqual({
    time: '09:30',
    dateModel: {
      dayName: 'Lundi',
      dayDay: '21',
      nameMonth: 'Décembre',
      dayYear: '2026',
      namedMonthWithYear: 'Décembre 2026',
      dayValue: '2026-12-21',
    },
  });
});

// The last text has the right shape and passes the pattern; it is turned down because no month 13
// exists.
test.each(['', undefined, null, 'bientôt', '21/12/2026 09:30', '2026-13-45 09:30:00'])(
  '%j is no time',
  (date) => {
    expect(getDateAndTime(date)).toBeUndefined();
  },
);
