import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';
import { CodeCells, cellCount } from './CodeCells';

// The phone's own field: the one for tests hears no fingers.
jest.unmock('react-native/Libraries/Components/TextInput/TextInput');

// On an iPhone: its fields keep a finger from the page, unless they are told not to.
beforeAll(() => void jest.replaceProperty(Platform, 'OS', 'ios'));

const cellWidth = 50;

/** A finger in the middle of a cell. */
const fingerOn = (cell: number) => ({
  persist: () => undefined,
  currentTarget: { measure: () => undefined },
  nativeEvent: { locationX: (cell - 0.5) * cellWidth, locationY: 25, touches: [] },
});

test('a tap on a cell reaches the field, which brings the keyboard, and clears the code from there on', async () => {
  const onChange = jest.fn();
  await render(<CodeCells value="1234" onChange={onChange} isWrong={false} />);
  const field = screen.getByTestId('sign-up-third-step-otp-view');
  const row = field.parent!.children;
  // Over the cells, or they would keep the touch.
  expect(row.at(-1)).toBe(field);
  expect(StyleSheet.flatten(field.props.style)).toMatchObject(StyleSheet.absoluteFill);

  for (const [position, cell] of row.slice(0, cellCount).entries()) {
    const layout = { x: position * cellWidth, y: 0, width: cellWidth, height: 50 };
    await fireEvent(cell as typeof field, 'layout', { nativeEvent: { layout } });
  }
  jest.useFakeTimers();
  const { onResponderGrant, onResponderTerminate, onResponderRelease } = field.props;
  // The page takes the finger over, to scroll.
  onResponderGrant(fingerOn(2));
  expect(field.props.onResponderTerminationRequest()).toBe(true);
  onResponderTerminate(fingerOn(2));
  jest.runAllTimers();
  expect(onChange).not.toHaveBeenCalled();
  onResponderGrant(fingerOn(2));
  onResponderRelease(fingerOn(2));
  jest.runAllTimers();
  expect(onChange.mock.calls).toEqual([['1']]);
});

test('the empty field has the caret at which phones offer to paste', async () => {
  await render(<CodeCells value="" onChange={jest.fn()} isWrong={false} />);
  expect(screen.getByTestId('sign-up-third-step-otp-view').props.caretHidden).toBe(false);
});
