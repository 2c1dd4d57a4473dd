/*
 * Checks the wording of the time left, then the ticking of the countdown on a fake clock.
 */
import { act, render, screen } from '@testing-library/react';
import { CountDown } from './CountDown';
import { millisecondsToString } from './timeLeft';

test('the time left in words', () => {
  const format = '{d}j {h}h {m}m {s}s';
  // The 245 seconds give 4 minutes and 5 seconds; the 999 milliseconds must be dropped, not
  // rounded up.
  const time = (days: number, hours: number) => ((days * 24 + hours) * 3600 + 245) * 1000 + 999;
  expect(millisecondsToString(time(2, 3), format)).toBe('2j 3h 04m 05s');
  expect(millisecondsToString(time(0, 3), format)).toBe('  3h 04m 05s');
  expect(millisecondsToString(-5000, format)).toBe('  0h 00m 00s');
  expect(millisecondsToString(time(0, 3), '{d}ي {h}س')).toBe('  3س');
});

test('tells the end once, also after a sleep', () => {
  jest.useFakeTimers();
  const reload = jest.fn();
  const { container } = render(<CountDown finishTime={Date.now() / 1000 + 60} reload={reload} />);
  expect(container.textContent).toBe('');
  act(() => jest.advanceTimersByTime(2000));
  screen.getByText('0h 00m 58s');
  screen.getByText('temps restant');
  // The clock jumps an hour without running a timer. The next tick finds the time over and stops
  // the interval, so the other four seconds call nothing.
  act(() => {
    jest.setSystemTime(Date.now() + 3_600_000);
    jest.advanceTimersByTime(5000);
  });
  screen.getByText('0h 00m 00s');
  expect(reload).toHaveBeenCalledTimes(1);
});
