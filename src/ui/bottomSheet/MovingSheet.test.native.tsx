/*
 * Renders the sheet with its gesture and animation libraries replaced, then compares the stop it
 * asks for before and after the keyboard shows.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text, TextInput } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { MovingSheet } from './MovingSheet';

// Its gestures need a browser.
jest.mock('@gorhom/bottom-sheet', () => {
  // Jest lifts this factory above the imports, so it has to require what it uses itself.
  const { createElement } = require('react');
  const library = require('@gorhom/bottom-sheet/mock');
  return {
    ...library,
    __esModule: true,
    // Drawn as a plain element named Sheet, so that the test can read the props it was given.
    default: (props: object) => createElement('Sheet', props),
  };
});

jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  default: { createAnimatedComponent: (component: unknown) => component },
}));

/** The phone's keyboard, as tall as an iPhone's. */
async function openKeyboard() {
  const { addListener } = jest.requireMock('react-native-keyboard-controller').KeyboardEvents;
  const isShown = ([move]: [string]) => move === 'keyboardWillShow';
  // Takes the first listener registered for that event: the sheet must be rendered before, or
  // there is none to unpack.
  const [[, tell]] = addListener.mock.calls.filter(isShown);
  await act(() => tell({ height: 336 }));
}

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};

// Above the bar the stop is 500 + 34 = 534. With a filter the larger of 34 and 336 counts, which
// gives 836; the two are not added up.
test.each([
  ['with a field over its rows rises above the keyboard', true, 500 + 336],
  ['with fields among its rows stays, and scrolls to them', false, 500 + 34],
])('a sheet %s', async (_, isFiltered, top) => {
  const leave = () => undefined;
  await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <MovingSheet
        height={500}
        header={<Text>Villes</Text>}
        isFiltered={isFiltered}
        isClosing={false}
        onLeave={leave}
        onClosed={leave}
      >
        <TextInput />
      </MovingSheet>
    </SafeAreaProvider>,
  );
  const propsOf = (kind: string) => screen.root?.queryAll(({ type }) => type === kind)[0]?.props;
  expect(propsOf('Sheet')?.snapPoints).toEqual([500 + 34]);
  await openKeyboard();
  expect(propsOf('Sheet')?.snapPoints).toEqual([top]);
  expect(propsOf('RCTScrollView')?.enabled).toBe(!isFiltered);
});
