/*
 * Pins down matching word by word: case is ignored, and a search with a space marks nothing.
 */
import { markedWords } from './markedWords';

test.each([
  ['MENT', ['Comment', 'remboursement']],
  ['mon remb', []],
  [null, []],
])('a search for %s marks %j', (wanted, marked) => {
  const words = markedWords('Comment suivre mon remboursement ?', wanted);
  expect(words.filter(({ isMarked }) => isMarked).map(({ word }) => word)).toEqual(marked);
});
