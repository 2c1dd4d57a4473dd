/*
 * Opens pages with text fields as the app's first screen and checks that all their fields lie
 * inside a `KeyboardAwareScrollView`, so that the keyboard can't hide what is typed.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { ScreenNames } from '../core/navigation/ScreenNames';
import { App } from './App';

// Journeys in the browser see to hurried fingers.
jest.mock('../ui/layer/Settling', () => ({ Settling: () => null }));

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. The inner arrow reads it at each call, so each case can set it before
 * rendering.
 */
let mockStart = {};
jest.mock('./startScreen', () => ({ startScreen: () => mockStart }));

type Element = NonNullable<typeof screen.root>;

/**
 * Climbs from parent to parent until it meets the scroller, or ends with false above the root.
 */
const isInScroller = ({ parent }: Element): boolean =>
  parent !== null && (parent.type === 'KeyboardAwareScrollView' || isInScroller(parent));

test.each([
  [ScreenNames.login, { data: true }],
  [ScreenNames.forgotPassword, {}],
  [ScreenNames.prospectingScreen, {}],
  [ScreenNames.updateRibPage, { otherData: {} }],
  [ScreenNames.cancelPecScreen, { data: {} }],
])('a phone scrolls to what is typed on the page "%s"', async (name, params) => {
  mockStart = { name, params };
  await render(<App />);
  await waitFor(() => {
    const fields = screen.root?.queryAll(({ type }) => type === 'TextInput') ?? [];
    // Fails on an empty list and so keeps `waitFor` going while the page is still loading. The
    // next check alone would pass with no field at all.
    expect(fields.map(isInScroller)).toContain(true);
    expect(fields.map(isInScroller)).not.toContain(false);
  });
});
