/*
 * Checks that a calendar left open over midnight falls back to a month that still exists.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { CalendarCard } from './CalendarCard';

const days = () => screen.getAllByRole('radio').map(({ textContent }) => textContent);
const arrows = () => screen.queryAllByRole('button').map(({ ariaLabel }) => ariaLabel);

/**
 * Builds a new element for each call, since React may skip a rerender that is given the very same
 * one.
 */
const calendar = () => (
  <CalendarCard
    selectedCalendar={null}
    calendarTimesList={[]}
    selectedTime={null}
    isLoading={false}
    onSelectCalendar={() => undefined}
    onSelectTime={() => undefined}
  />
);

// Runs after a failed test too, so the false clock can't leak.
afterEach(() => jest.useRealTimers());

test('the last of three months is the last of two once midnight has passed', () => {
  jest.useFakeTimers({ now: new Date(2026, 1, 28, 23, 59) });
  const { rerender } = render(calendar());
  expect(days()).toEqual(['Sam28']);
  expect(arrows()).toEqual(['Mars 2026']);
  fireEvent.click(screen.getByLabelText('Mars 2026', { selector: 'button' }));
  expect(arrows()).toEqual(['Février 2026', 'Avril 2026']);
  fireEvent.click(screen.getByLabelText('Avril 2026', { selector: 'button' }));
  expect(days()).toHaveLength(28);

  // February drops out and April gains a day, 28 becoming 29, while April stays on view.
  jest.setSystemTime(new Date(2026, 2, 1));
  rerender(calendar());
  expect(days()).toHaveLength(29);
  expect(arrows()).toEqual(['Mars 2026']);
});
