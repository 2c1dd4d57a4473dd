/*
 * Checks over three visits that the hint returns until it is dismissed.
 */
import { act, renderHook } from '@testing-library/react';
import { useJoinHint } from './useJoinHint';

test('the hint comes back at each visit until the member has said "OK"', async () => {
  jest.useFakeTimers();
  const visit = async () => {
    const { result, unmount } = renderHook(useJoinHint);
    // Awaited, since `point` sets its timer only after it has read the stored answer; the clock
    // may move only then.
    await act(() => result.current.point());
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
