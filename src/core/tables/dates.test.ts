/*
 * Holds period bounds and rearranged date texts to fixed results. The first test fakes today's
 * date; real timers come back after each test.
 */
import * as dates from './dates';

afterEach(() => jest.useRealTimers());

test('periods are calendar days of the phone', () => {
  // Just after midnight, bounds taken in UTC would be a day early wherever local clocks run ahead
  // by more than half an hour. 2024 is a leap year, so 365 days back from 1 March is 2 March 2023.
  jest.useFakeTimers({ now: new Date(2024, 2, 1, 0, 30) });
  const cases: [string, string | null, string | null][] = [
    ['Today', '03/01/2024', '03/01/2024'],
    ['Testerday', '02/29/2024', '02/29/2024'],
    ['This week', '02/23/2024', '02/29/2024'],
    ['Older', '03/02/2023', '02/23/2024'],
    ['Yesterday', null, null],
    ['All', null, null],
  ];
  for (const [key, startDate, endDate] of cases) {
    expect(dates.dateKeyToDateValue(key)).toEqual({ startDate, endDate });
  }
});

test('dates change their form and keep their day', () => {
  expect(dates.apiStringDateToDate('05/03/2024')).toBe('03/05/2024');
  expect(dates.apiStringDateToIsoDate('05/03/2024')).toBe('2024-03-05');
  expect(dates.formatLocalSlashDateToDashDate('05/03/2024')).toBe('05-03-2024');
  expect(dates.formatDashDateToApiDate('05-03-2024')).toBe('05/03/2024');
  expect(dates.formatDashDateToIsoDate('05-03-2024')).toBe('2024-03-05');
  expect(dates.formatSlashDateToDashDate('03/05/2024')).toBe('2024-03-05');
  expect(dates.dateToString(new Date(2024, 2, 5))).toBe('05/03/2024');
});
