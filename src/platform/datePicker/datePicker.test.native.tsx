/*
 * Renders the iPhone's picker with the native wheels mocked, then takes the props that they were
 * given and calls back through them as if someone had turned them.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { render } from '@testing-library/react-native';
import { SystemDayPicker } from './index.ios';

jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: jest.fn(() => null),
}));

const hour = 60 * 60 * 1000;

test('the wheels of an iPhone give the day that they show, though its clock was another one then', async () => {
  // A quarter past eleven at night: with this hour left in, one hour more would already be the
  // next day.
  const today = new Date(2026, 4, 5, 23, 15);
  const onChange = jest.fn();
  if (!SystemDayPicker) throw new Error('An iPhone has one');
  await render(
    <SystemDayPicker
      day={today}
      earliest={new Date(1926, 4, 5, 23, 15)}
      latest={today}
      onChange={onChange}
    />,
  );
  const { value, minimumDate, maximumDate, onValueChange } =
    jest.mocked(DateTimePicker).mock.lastCall![0];
  // They keep the hour, by the clock of the day that they are turned to.
  const turned = new Date(value);
  // From noon on 5 May 2026 to noon on 5 May 1990. The shifts below make that 11:00 and 13:00,
  // both still that Saturday.
  turned.setFullYear(1990);
  for (const shift of [-hour, hour]) {
    onValueChange?.({} as never, new Date(turned.getTime() + shift));
    expect(onChange.mock.lastCall[0].toDateString()).toBe('Sat May 05 1990');
  }
  // Both bounds can be chosen.
  expect([minimumDate, maximumDate].map((day) => day?.getHours())).toEqual([12, 12]);
});
