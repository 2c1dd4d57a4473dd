/*
 * Checks that scrolledPages gives a page position with fractions, whatever way the system counts.
 */
import { Platform } from 'react-native';
import { i18n } from '../../core/i18n/i18n';
import { scrolledPages } from './scrolledPages';

// Puts the replaced Platform.OS back after each case.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['fr', 'ios', [0, 380, 800]],
  ['ar', 'web', [0, -380, -800]],
  ['ar', 'ios', [800, 420, 0]],
  ['ar', 'android', [800, 420, 0]],
] as const)('counts from the first page on, in "%s" on "%s"', async (language, system, offsets) => {
  await i18n.changeLanguage(language);
  jest.replaceProperty(Platform, 'OS', system);
  const at = (x: number) =>
    scrolledPages({
      contentOffset: { x },
      contentSize: { width: 1200 },
      layoutMeasurement: { width: 400 },
    });
  // In Arabic on phones, 420 gives (1200 - 400 - 420) / 400 = 0.95.
  expect(offsets.map(at)).toEqual([0, 0.95, 2]);
});
