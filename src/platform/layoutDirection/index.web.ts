/*
 * Turns the whole page at once, by the `dir` of its root element.
 */
import type { SetLayoutDirection } from './types';

export const setLayoutDirection: SetLayoutDirection = (direction) => {
  document.documentElement.dir = direction;
};
