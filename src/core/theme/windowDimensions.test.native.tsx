import { Dimensions } from 'react-native';

test('a phone that is held sideways while a message starts the app has its sizes upright', () => {
  const sideways = { width: 750, height: 375, scale: 2, fontScale: 1 };
  Dimensions.set({ window: sideways, screen: sideways });
  const { scale, windowDimensions } =
    require('./windowDimensions') as typeof import('./windowDimensions');
  expect(windowDimensions).toEqual({ width: 375, height: 750 });
  expect(scale(20)).toBe(20);
});
