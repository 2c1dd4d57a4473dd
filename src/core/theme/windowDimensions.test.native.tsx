/*
 * Checks the sizes that the module works out once, while it loads, for a sideways phone and a
 * split screen.
 */
import { Dimensions } from 'react-native';

const size = (width: number, height: number) => ({ width, height, scale: 2, fontScale: 1 });

beforeEach(() => jest.resetModules());

test.each([
  ['held sideways while a message starts the app', size(750, 375), size(750, 375), [375, 750]],
  ['shared with another app', size(375, 320), size(375, 667), [375, 320]],
] as const)('the sizes on a phone that is %s', (_, window, screen, [width, height]) => {
  jest.spyOn(Dimensions, 'get').mockImplementation((of) => (of === 'window' ? window : screen));
  // Loaded only after the mock is in place: an import at the top would have measured already.
  const { scale, windowDimensions } =
    require('./windowDimensions') as typeof import('./windowDimensions');
  expect(windowDimensions).toEqual({ width, height });
  expect(scale(20)).toBe(20);
});
