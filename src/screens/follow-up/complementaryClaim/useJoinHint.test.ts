/*
 * Checks when the hint shows and when the page scrolls, with a plain object in place of the scroll
 * view. The first test relies on storage lasting from one rendering of the hook to the next.
 */
import { act, renderHook } from '@testing-library/react';
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native';
import { useJoinHint } from './useJoinHint';

const scrollTo = jest.fn();
const scroller = { current: { scrollTo } as unknown as ScrollViewInstance };

test('the hint comes back at each visit until the member has said "OK"', async () => {
  jest.useFakeTimers();
  const visit = async () => {
    const { result, unmount } = renderHook(() => useJoinHint(scroller));
    await act(() => result.current.point());
    // The hint waits 300 ms after `point`, so a shorter step would leave it hidden.
    act(() => jest.advanceTimersByTime(300));
    return { ...result.current, unmount };
  };
  const first = await visit();
  expect(first.showInfo).toBe(true);
  first.unmount();
  const second = await visit();
  expect(second.showInfo).toBe(true);
  await act(async () => second.hideTooltip());
  expect((await visit()).showInfo).toBe(false);
});

test('the page comes to the documents wherever they stand, and stays where the member goes', async () => {
  const { result } = renderHook(() => useJoinHint(scroller));
  const standAt = (y: number) =>
    result.current.onLayout({ nativeEvent: { layout: { y } } } as LayoutChangeEvent);
  standAt(900);
  expect(scrollTo).not.toHaveBeenCalled();
  await act(() => result.current.point());
  standAt(900);
  standAt(1000);
  // The layout at 900 used up the one scroll that `point` allows; 1000 finds no hint showing and
  // moves nothing.
  expect(scrollTo).toHaveBeenCalledTimes(1);
});
