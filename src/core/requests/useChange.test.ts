import { act, renderHook } from '@testing-library/react';
import { endSession } from '../session/session';
import { useChange } from './useChange';
import { usePagedList } from './usePagedList';

const works = async () => 'done';
const fails = () => Promise.reject(new Error('Network Error'));

test.each([
  ['at once, and once', [works, 'leave'], [1, 1]],
  ['when the screen is left, of what may have arrived', [fails, 'leave'], [0, 1]],
  ['once, of what failed at first', [fails, works, 'leave'], [0, 1, 1]],
  ['although the screen was left before the answer', ['leave', works], [0, 1]],
  ['never, once the member has logged out', [fails, 'log out', 'leave'], [0, 0, 0]],
] as const)('others are told of a change %s', async (_, steps, told) => {
  const tellOthers = jest.fn();
  const { result, unmount } = renderHook(() => useChange(tellOthers));
  const counts: number[] = [];
  for (const step of steps) {
    if (step === 'leave') unmount();
    else if (step === 'log out') endSession();
    else
      await act(() =>
        result
          .current<unknown>(step)()
          .catch(() => undefined),
      );
    counts.push(tellOthers.mock.calls.length);
  }
  expect(counts).toEqual(told);
});

test('a list that was opened before the answer is brought up to date, too', async () => {
  const { result, unmount } = renderHook(() => useChange());
  unmount();
  const loadPage = jest.fn(async () => ({
    status: 200,
    data: { content: [], last: true },
    headers: {},
  }));
  renderHook(() => usePagedList(loadPage, 'all'));
  await act(result.current(works));
  expect(loadPage).toHaveBeenCalledTimes(2);
});
