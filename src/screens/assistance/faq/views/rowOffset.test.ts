/*
 * Checks the offset for each reading direction and platform.
 */
import { Platform } from 'react-native';
import { i18n } from '../../../../core/i18n/i18n';
import { windowDimensions } from '../../../../core/theme/windowDimensions';
import { margin } from '../../../../ui/pages/margin';
import { rowOffset } from './rowOffset';

// Puts back the `Platform.OS` replaced by a row; the language needs no reset, as each row sets its
// own.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['fr', 'ios', [100, 700, 1200]],
  ['ar', 'web', [-100, -700, -1200]],
  // Its start is at the right, as far from the left edge as the row scrolls.
  ['ar', 'ios', [900, 300, 0]],
  ['ar', 'android', [900, 300, 0]],
] as const)('a row that scrolls by 1000 is counted in "%s" on "%s" as %j', async (...system) => {
  const [language, os, offsets] = system;
  await i18n.changeLanguage(language);
  jest.replaceProperty(Platform, 'OS', os);
  // Makes the row scroll by exactly 1000: on Arabic phones 100 gives 900, and 1200 would give -200
  // but is held at 0.
  const contentWidth = 1000 + windowDimensions.width - 2 * margin;
  expect([100, 700, 1200].map((distance) => rowOffset(distance, contentWidth))).toEqual(offsets);
});
