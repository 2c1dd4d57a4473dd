import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, Text, View } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

/** What the phone says of the view: its height, and how far below the window's top it begins. */
const placeAt = (top: number, height: number) => {
  View.prototype.measure = (tell: (...place: number[]) => void) => tell(0, 0, 400, height, 0, top);
};

const keyboard = (event: string, screenY: number) =>
  act(() => {
    const endCoordinates = { screenX: 0, screenY, width: 400, height: 800 - screenY };
    DeviceEventEmitter.emit(event, { duration: 0, easing: 'keyboard', endCoordinates });
  });

test('leaves free what the keyboard covers of it, wherever it stands', async () => {
  await render(
    <AboveKeyboard>
      <Text testID="field">Motif</Text>
    </AboveKeyboard>,
  );
  const view = screen.getByTestId('field').parent!;
  const free = () => StyleSheet.flatten(view.props.style).paddingBottom;

  // Below a title bar.
  placeAt(100, 700);
  await keyboard('keyboardDidShow', 500);
  expect(free()).toBe(300);
  // Above a bar at the foot of the page, which has come meanwhile.
  placeAt(100, 650);
  await fireEvent(view, 'layout');
  expect(free()).toBe(250);
  placeAt(100, 200);
  await fireEvent(view, 'layout');
  expect(free()).toBeUndefined();

  placeAt(100, 700);
  await keyboard('keyboardDidShow', 500);
  await keyboard('keyboardDidHide', 800);
  expect(free()).toBeUndefined();
});
