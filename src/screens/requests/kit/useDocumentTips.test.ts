/*
 * Drives the tips with fake time and looks at which card positions have a visible bubble. `show`
 * renders the hook and returns what a test needs to change the slots, let time pass or close a
 * bubble.
 */
import { act, renderHook } from '@testing-library/react';
import type { DocumentSlot, UploadFileItem } from '../../../core/uploads/records';
import { useDocumentTips } from './useDocumentTips';

/** Four documents; the files of the third one are in these states. */
const slots = (...states: UploadFileItem['state'][]) =>
  [[], [], states.map((state) => ({ state }) as UploadFileItem), []].map(
    (files) => ({ files }) as unknown as DocumentSlot,
  );

function show(first: DocumentSlot[]) {
  const { result, rerender } = renderHook(useDocumentTips, { initialProps: first });
  // Cards 1 and 2 get an empty object, whose missing flag counts as not visible.
  const shown = () => [0, 1, 2, 3].filter((card) => result.current(card).toolTipVisible);
  const after = (seconds: number) => {
    act(() => jest.advanceTimersByTime(seconds * 1000));
    return shown();
  };
  return { rerender, after, close: (card: number) => result.current(card).setToolTipVisible?.() };
}

// Must come before the render, as the hook sets its timers in an effect.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The wait is 3 seconds: 2.9 is too early, 3.1 is past it. The bubble then lasts 15.
test('the first card has a bubble for a while', () => {
  const { after } = show(slots());
  expect(after(2.9)).toEqual([]);
  expect(after(0.2)).toEqual([0]);
  expect(after(15)).toEqual([]);
});

// Neither a file still on its way nor two files start the tip. One uploaded file does, and its
// wait runs on when that file goes: 2 and 2 seconds exceed the 3. After the close, the same file
// does not start it again.
test('the fourth card has one once the third has its one file, and not again', () => {
  const { rerender, after, close } = show(slots());
  rerender(slots('sending'));
  expect(after(4)).toEqual([0]);
  rerender(slots('uploaded', 'uploaded'));
  expect(after(4)).toEqual([0]);
  rerender(slots('uploaded'));
  expect(after(2)).toEqual([0]);
  rerender(slots());
  expect(after(2)).toEqual([0, 3]);
  act(() => close(3));
  rerender(slots('uploaded'));
  expect(after(2)).toEqual([0]);
  expect(after(10)).toEqual([]);
});
