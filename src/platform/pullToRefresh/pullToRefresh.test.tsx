/*
 * Plays touch and mouse events on a list and counts the calls of `onPull`. The list is drawn anew
 * before each test, with the control as its `refreshControl`. The touch cases differ only in the
 * places that `drag` goes through.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { ScrollView, Text } from 'react-native';
import { PullToRefresh } from '.';

const onPull = jest.fn();
const onPress = jest.fn();

beforeEach(() => {
  const control = (
    <PullToRefresh onPull={onPull} color="green" tintColor="white" label="Actualiser" />
  );
  render(
    <ScrollView testID="list" refreshControl={control}>
      <Text onPress={onPress}>Folder</Text>
    </ScrollView>,
  );
});

/** A finger on the list, then let go. Each place is where it is and how far the list is scrolled. */
function drag(...places: [finger: number, scrollTop: number][]): void {
  const list = screen.getByTestId('list');
  const touchAt = (clientY: number, isThere = true) => {
    const finger = { identifier: 0, clientY, pageX: 0, pageY: clientY, target: list };
    return { changedTouches: [finger], touches: isThere ? [finger] : [] };
  };
  fireEvent.touchStart(list, touchAt(places[0]![0]));
  for (const [finger, scrollTop] of places) {
    // Set before the move, because the pull looks at `scrollTop` while it handles one.
    list.scrollTop = scrollTop;
    fireEvent.touchMove(list, touchAt(finger));
  }
  fireEvent.touchEnd(list, touchAt(0, false));
}

// 80 units are enough, counted from where the list is at its top: 190 - 100 = 90 pulls, 170 - 100
// = 70 does not. In the last two cases the count starts at 200, so 270 makes 70 and 290 makes 90.
test.each<[string, Parameters<typeof drag>, number]>([
  [
    'far enough',
    [
      [100, 0],
      [140, 0],
      [190, 0],
    ],
    1,
  ],
  [
    'not far enough',
    [
      [100, 0],
      [170, 0],
    ],
    0,
  ],
  [
    'and pushed back',
    [
      [100, 0],
      [200, 0],
      [120, 0],
    ],
    0,
  ],
  [
    'in its middle',
    [
      [100, 400],
      [300, 200],
    ],
    0,
  ],
  [
    'to its top and a little further',
    [
      [100, 100],
      [200, 0],
      [270, 0],
    ],
    0,
  ],
  [
    'to its top and far enough',
    [
      [100, 100],
      [200, 0],
      [290, 0],
    ],
    1,
  ],
])('a list pulled %s', (_, places, times) => {
  drag(...places);
  expect(onPull).toHaveBeenCalledTimes(times);
});

test('a mouse pulls without pressing what is under it, and a button does the same', async () => {
  const folder = screen.getByText('Folder');
  fireEvent.mouseDown(folder, { clientY: 10 });
  fireEvent.mouseMove(folder, { clientY: 20 });
  // The pull starts at 20, the first move of more than 8 units: 110 - 20 = 90.
  fireEvent.mouseMove(folder, { clientY: 110 });
  fireEvent.mouseUp(folder);
  fireEvent.click(folder);
  expect(onPull).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();

  // The mouse's listeners go in a timeout after the release; until then they would stop the
  // button's click too.
  await new Promise((resolve) => setTimeout(resolve));
  fireEvent.click(screen.getByRole('button', { name: 'Actualiser' }));
  expect(onPull).toHaveBeenCalledTimes(2);
});
