import { renderHook } from '@testing-library/react';
import { ScreensCovered } from '../../ui/layer/LayerHost';
import { useDetailsSheet } from './useDetailsSheet';

const clinic = {};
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
  let covered = false;
  const { result, rerender } = renderHook(
    ({ selected, pending }) =>
      useDetailsSheet({ pending }, selected, () => {
        seen.push('forgotten');
        rerender({ selected: null, pending });
      }),
    {
      initialProps: { selected: clinic as object | null, pending: none },
      wrapper: ({ children }) => <ScreensCovered value={covered}>{children}</ScreensCovered>,
    },
  );
  result.current.current = {
    open: () => seen.push('opened'),
    close: () => undefined,
    isVisible: () => false,
  };
  jest.advanceTimersByTime(900);
  expect(seen).toEqual([]);
  covered = isCovered;
  rerender({ selected: clinic, pending: search });
  jest.advanceTimersByTime(100);
  expect(seen).toEqual(outcome);
  jest.useRealTimers();
});
