/*
 * Takes the hook through its second of waiting and records whether the sheet opened or the choice
 * was forgotten. After 900 milliseconds a case may cover the screen or start a search, and the
 * outcome is read when the last 100 have passed.
 */
import { act, renderHook } from '@testing-library/react';
import { useState } from 'react';
import { ScreensCovered } from '../../ui/layer/LayerHost';
import { useDetailsSheet } from './useDetailsSheet';

const none: ReadonlySet<string> = new Set();

test.each([
  ['opens once the map rests', { isCovered: false, search: none }, ['opened']],
  [
    'stays away from whoever has opened something',
    { isCovered: true, search: none },
    ['forgotten'],
  ],
  [
    'is forgotten by the next search',
    { isCovered: false, search: new Set(['search']) },
    ['forgotten'],
  ],
])('the sheet of a place %s', (_, { isCovered, search }, outcome) => {
  jest.useFakeTimers();
  const seen: string[] = [];
  // The wrapper reads this at each render, so a new value has to be set before `rerender`.
  let covered = false;
  const { result, rerender } = renderHook(
    ({ pending }) => {
      const [selected, select] = useState<object | null>({});
      return useDetailsSheet({ pending }, selected, () => {
        seen.push('forgotten');
        select(null);
      });
    },
    {
      initialProps: { pending: none },
      wrapper: ({ children }) => <ScreensCovered value={covered}>{children}</ScreensCovered>,
    },
  );
  // No sheet is rendered that could fill the ref, so the test does it.
  result.current.current = {
    open: () => seen.push('opened'),
    close: () => undefined,
    isVisible: () => false,
  };
  jest.advanceTimersByTime(900);
  expect(seen).toEqual([]);
  covered = isCovered;
  rerender({ pending: search });
  act(() => jest.advanceTimersByTime(100));
  expect(seen).toEqual(outcome);
  jest.useRealTimers();
});
