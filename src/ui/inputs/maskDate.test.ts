/*
 * Checks the date mask for text typed key by key, pasted at once or mended in the middle, and
 * where the cursor lands afterwards.
 */
import { cursorAfterMask, maskDate } from './maskDate';

/**
 * Each key works on the masked result of the one before, and "<" deletes the last character:
 * "0503<<1" goes from "05-03" over "05-0" and "05-" to "05-1".
 */
const type = (keys: string, text = '') =>
  [...keys].reduce((typed, key) => maskDate(key === '<' ? typed.slice(0, -1) : typed + key), text);

test.each([
  ['digits only', '05032024', '05-03-2024'],
  ['with the dashes', '05-03-2024', '05-03-2024'],
  ['too many digits', '050320245', '05-03-2024'],
  ['letters between', 'a05b03', '05-03'],
  ['deleted over a dash', '0503<<1', '05-1'],
  ['deleted to the start', '0503<<<<<', ''],
])('typed %s', (_, keys, text) => {
  expect(type(keys)).toBe(text);
});

test.each([
  ['05/03/2024', '05-03-2024'],
  [' 05.03.2024 ', '05-03-2024'],
  ['le 05 03 2024', '05-03-2024'],
  ['-', ''],
])('pasted "%s"', (pasted, text) => {
  expect(maskDate(pasted)).toBe(text);
});

test('a wrong month is mended in its place', () => {
  expect(maskDate('05--2024')).toBe('05--2024');
  expect(maskDate('05-1-2024')).toBe('05-1-2024');
});

// In the first case "2024" is unchanged behind the cursor, which leaves four digits before it; in
// "05-03-2024" they end at 5.
test.each([
  ['a dash deleted', '05-03-2024', '05-032024', 5],
  ['a digit typed first', '05-03', '105-03', 1],
  ['a digit typed last', '05', '050', undefined],
  ['the same digit typed last', '11', '111', undefined],
  ['nothing to put right', '05-03-2024', '05-0-2024', undefined],
])('the cursor stays after its digits: %s', (_, before, typed, cursor) => {
  expect(cursorAfterMask(before, typed, maskDate(typed))).toBe(cursor);
});
