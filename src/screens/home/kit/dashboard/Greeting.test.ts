/*
 * Checks where `getBenifitName` cuts a long name.
 */
import { getBenifitName } from './Greeting';

// The name of 20 characters stays whole; the one of 21 already gets dots.
test.each([
  ['Abdelkrim Benjelloun', 'Abdelkrim Benjelloun'],
  ['Abdelkrim El Benjello', 'Abdelkrim El Benjello...'],
  ['Abdelkrim El Benjelloun Touimi...', 'Abdelkrim El Benjello...'],
])('%s is greeted as %s', (name, shown) => {
  expect(getBenifitName(name)).toBe(shown);
});
