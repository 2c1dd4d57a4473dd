/*
 * Checks that a country code becomes a leading 0, separators vanish and digits after the tenth are
 * dropped, while "2120" and "+336" stay as they are.
 */
import { nationalPhoneNumber } from './nationalPhoneNumber';

test.each([
  ['0600000001', '0600000001'],
  ['06 00 00 00 01', '0600000001'],
  ['\u202A06-00.00/00_01\u202C\u00A0', '0600000001'],
  ['+212600000001', '0600000001'],
  ['+212 (0)6 00 00 00 01', '0600000001'],
  ['00212 522 00 00 01', '0522000001'],
  ['212600000001', '0600000001'],
  ['06000000012', '0600000001'],
  ['2120', '2120'],
  ['+336', '+336'],
])('%s is taken as %s', (text, number) => {
  expect(nationalPhoneNumber(text)).toBe(number);
});

test('a country code may be typed', () => {
  // Each key follows the previous result, so a half-typed code must survive.
  const type = (keys: string) =>
    [...keys].reduce((typed, key) => nationalPhoneNumber(typed + key), '');
  for (const code of ['+212', '00212', '212']) expect(type(`${code}600000001`)).toBe('0600000001');
});
