/*
 * Turns the calendar forward and back on a phone and checks which months are announced.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { datesList } from '../kit/days';
import { CalendarCard } from './CalendarCard';

test('a phone reads out the month that is turned to, not the one that the page opens with', async () => {
  const tell = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  // Taken from the same list as the card's, so the test isn't tied to a date.
  const [first, second] = datesList().map(({ month }) => month);
  await render(
    <CalendarCard
      selectedCalendar={null}
      calendarTimesList={[]}
      selectedTime={null}
      isLoading={false}
      onSelectCalendar={() => undefined}
      onSelectTime={() => undefined}
    />,
  );
  // The order counts: the first month has an arrow only after the second is shown.
  for (const month of [second!, first!]) await fireEvent.press(screen.getByLabelText(month));
  expect(tell.mock.calls.map(([text]) => text)).toEqual([second, first]);
});
