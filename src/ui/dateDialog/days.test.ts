/*
 * Checks the week layout and the bounds that the calendar pages rely on.
 */
import dayjs from 'dayjs';
import { isOffered, weeksOf, within, yearsOf } from './days';

/**
 * Months count from 0: 10 February 2024 to 5 March 2026. The hours show that only the day is
 * compared.
 */
const bounds = { earliest: new Date(2024, 1, 10, 15), latest: new Date(2026, 2, 5, 9) };

test('a month is laid out in weeks from Monday', () => {
  const dates = weeksOf(dayjs(new Date(2026, 2, 5))).map((week) =>
    week.map((day) => day?.date() ?? 0).join(' '),
  );
  // 1 March 2026 is a Sunday, so six places before it are null, shown here as 0.
  expect(dates[0]).toBe('0 0 0 0 0 0 1');
  expect(dates[1]).toBe('2 3 4 5 6 7 8');
  expect(dates.at(-1)).toBe('30 31 0 0 0 0 0');
});

test('both bounds are offered whatever the hour, and the days beyond are not', () => {
  const offered = (year: number, month: number, day: number) =>
    isOffered(dayjs(new Date(year, month, day)), 'day', bounds);
  expect([offered(2024, 1, 10), offered(2026, 2, 5)]).toEqual([true, true]);
  expect([offered(2024, 1, 9), offered(2026, 2, 6)]).toEqual([false, false]);
  // Beyond a bound, the bound itself comes back, hour included.
  expect(within(dayjs(new Date(2026, 8, 1)), bounds)).toEqual(bounds.latest);
  expect(within(dayjs(new Date(1999, 8, 1)), bounds)).toEqual(bounds.earliest);
  expect(yearsOf(bounds)).toEqual([2026, 2025, 2024]);
});
