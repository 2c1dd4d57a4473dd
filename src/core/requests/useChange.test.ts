/*
 * Checks when `useChange` tells listeners of a change, and when it calls the `refresh` of the
 * screen below. A success is told at once; a failure that may still have reached the servers is
 * kept and told when the screen is left. The hooks share one set of listeners, so separate
 * `renderHook` calls stand for separate screens.
 */
import { act, renderHook } from '@testing-library/react';
import { ApiError } from '../server/http';
import { endSession } from '../session/session';
import { useChanges } from './changes';
import { useChange } from './useChange';
import { usePagedList } from './usePagedList';

const works = async () => 'done';
const fails = () => Promise.reject(new ApiError('Network Error'));
const answers = (status: number) => () =>
  Promise.reject(new ApiError('Refused', { response: { status, data: {}, headers: {} } }));
/**
 * Status 400 counts as a refusal, so nothing is told; 408 leaves open whether the change arrived.
 */
const [refuses, isSlow] = [answers(400), answers(408)];

// Each row gives the steps, the running total of what the listener has heard after each step, and
// the total of refreshes. With fails, works, leave, the failure is kept for later (0), the success
// tells and clears it (1), and leaving has nothing to add (1).
test.each([
  ['at once, and once', [works, 'leave'], [1, 1], 1],
  ['when the screen is left, of what may have arrived', [fails, 'leave'], [0, 1], 0],
  ['once, of what failed at first', [fails, works, 'leave'], [0, 1, 1], 1],
  ['although the screen was left before the answer', ['leave', works], [0, 1], 0],
  ['although it failed when the screen had been left', ['leave', fails], [0, 1], 0],
  ['when it may only have taken too long', [isSlow, 'leave'], [0, 1], 0],
  ['never, when it was refused', [refuses, 'leave', refuses], [0, 0, 0], 0],
  ['when only the second try was refused', [fails, refuses, 'leave'], [0, 0, 1], 0],
  ['never, once the member has logged out', [fails, 'log out', 'leave'], [0, 0, 0], 0],
] as const)('others hear of a change %s', async (_, steps, heard, refreshed) => {
  const update = jest.fn();
  renderHook(() => useChanges(update));
  const refresh = jest.fn();
  const { result, unmount } = renderHook(() => useChange(refresh));
  const counts: number[] = [];
  for (const step of steps) {
    // `result.current` keeps the wrapper after unmounting, so a later step acts as a call that
    // outlives its screen.
    if (step === 'leave') unmount();
    else if (step === 'log out') endSession();
    else
      await act(() =>
        result
          .current<unknown>(step)()
          .catch(() => undefined),
      );
    counts.push(update.mock.calls.length);
  }
  expect(counts).toEqual(heard);
  // The screen below, for a member who comes back to it with something new.
  expect(refresh).toHaveBeenCalledTimes(refreshed);
});

test('a screen hears of the changes that were made elsewhere', async () => {
  const update = jest.fn();
  const here = renderHook(() => useChange(undefined, update));
  const elsewhere = renderHook(() => useChange());
  await act(here.result.current(works));
  // A screen's own change skips its own `update`; only the one made elsewhere counts.
  expect(update).not.toHaveBeenCalled();
  await act(elsewhere.result.current(works));
  expect(update).toHaveBeenCalledTimes(1);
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
  // Once for the first page, and once more because the change, though its screen has gone, makes
  // the list reload.
  expect(loadPage).toHaveBeenCalledTimes(2);
});
