/*
 * Checks bubblePlace with fixed sizes: which side and corner it gives, and that the arrow still
 * points into the element when the bubble has been pushed away from an edge.
 */
import { bubblePlace } from './bubblePlace';

const window = { width: 375, height: 812 };
const bars = { top: 47, bottom: 34 };
const bubble = { width: 200, height: 80 };
const element = { width: 40, height: 20 };

// At x 330 the element's middle is 350, so a centred bubble would begin at 250; the limit 375 - 24
// - 200 makes it 151.
test.each([
  ['centred above', { x: 160, y: 300 }, 'top', { side: 'top', x: 80, y: 220 }],
  ['centred below', { x: 160, y: 300 }, 'bottom', { side: 'bottom', x: 80, y: 320 }],
  ['clear of the left edge', { x: 4, y: 300 }, 'top', { side: 'top', x: 24, y: 220 }],
  ['clear of the right edge', { x: 330, y: 300 }, 'top', { side: 'top', x: 151, y: 220 }],
  ['below when only that has room', { x: 160, y: 120 }, 'top', { side: 'bottom', x: 80, y: 140 }],
  ['above when only that has room', { x: 160, y: 680 }, 'bottom', { side: 'top', x: 80, y: 600 }],
] as const)('%s', (_, place, wanted, expected) => {
  const found = bubblePlace({ ...place, ...element }, bubble, window, bars, wanted);
  expect(found).toMatchObject(expected);
  // 6.5 is half the arrow's width of 13.
  const pointsAt = found.x + found.tip + 6.5;
  expect(pointsAt).toBeGreaterThan(place.x);
  expect(pointsAt).toBeLessThan(place.x + element.width);
});
