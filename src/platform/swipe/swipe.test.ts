/*
 * Sends key presses to a stand-alone element 400 pixels wide and checks that an arrow scrolls it
 * by one whole width, that Tab leaves it where it is, and that the returned function ends the
 * listening.
 */
import type { ScrollViewInstance } from 'react-native';
import { turnPages } from '.';

test('the arrows of a keyboard turn a pager by whole pages', () => {
  const pager = document.createElement('div');
  // The test DOM does no layout, so the width would be 0 here and a turn could not be told from no
  // turn.
  Object.defineProperty(pager, 'clientWidth', { value: 400 });
  pager.scrollBy = jest.fn();
  const press = (key: string) => pager.dispatchEvent(new KeyboardEvent('keydown', { key }));

  const stop = turnPages?.({ getScrollableNode: () => pager } as unknown as ScrollViewInstance);
  for (const key of ['ArrowRight', 'Tab', 'ArrowLeft']) press(key);
  if (stop) stop();
  press('ArrowRight');
  const turns = jest
    .mocked(pager.scrollBy)
    .mock.calls.map(([way]) => (way as ScrollToOptions).left);
  // The last ArrowRight was pressed after `stop`, so a third entry would mean that a listener was
  // left behind.
  expect([pager.tabIndex, turns]).toEqual([0, [400, -400]]);
});
