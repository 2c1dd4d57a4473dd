/*
 * Pins the one-pixel tolerance of `useScrolling`: at density 2.75, 95 becomes 261.25, rounds to
 * 261 and comes back as about 94.91, which still exceeds 94, whereas 93 does not.
 */
import { act, renderHook } from '@testing-library/react';
import type { ScrollEvent } from 'react-native';
import { useScrolling } from './useScrolling';

test('a list that was sent to the edge counts as past it, though a phone rounds to its pixels', () => {
  const edge = 95;
  const { result } = renderHook(() => useScrolling(edge));
  const stopAt = (y: number) =>
    act(() => result.current.onScroll({ nativeEvent: { contentOffset: { y } } } as ScrollEvent));
  const density = 2.75;
  stopAt(Math.round(edge * density) / density);
  expect(result.current.isPast).toBe(true);
  stopAt(edge - 2);
  expect(result.current.isPast).toBe(false);
});
