import { renderHook } from '@testing-library/react';
import { ScreensCovered } from '../../ui/layer/LayerHost';
import { useDetailsSheet } from './useDetailsSheet';

const clinic = {};

test.each([
  ['opens once the map rests', false, ['opened']],
  ['stays away from whoever has opened something else', true, ['forgotten']],
])('the sheet of a place %s', (_, isCovered, outcome) => {
  jest.useFakeTimers();
  const seen: string[] = [];
  let covered = false;
  const { result, rerender } = renderHook(
    ({ selected }) => useDetailsSheet(selected, () => seen.push('forgotten')),
    {
      initialProps: { selected: clinic },
      wrapper: ({ children }) => <ScreensCovered value={covered}>{children}</ScreensCovered>,
    },
  );
  result.current.current = {
    open: () => seen.push('opened'),
    close: () => undefined,
    isVisible: () => false,
  };
  covered = isCovered;
  rerender({ selected: clinic });
  jest.advanceTimersByTime(900);
  expect(seen).toEqual([]);
  jest.advanceTimersByTime(100);
  expect(seen).toEqual(outcome);
  jest.useRealTimers();
});
