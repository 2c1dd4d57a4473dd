/*
 * Checks pageAt on three pages, each 400 wide.
 */
import { pageAt } from './pages';

test('the next page is the current one shortly before it has settled', () => {
  const at = (x: number, countsFromLastPage?: boolean) =>
    pageAt(
      { contentOffset: { x }, contentSize: { width: 1200 }, layoutMeasurement: { width: 400 } },
      countsFromLastPage,
    );
  // At 360 the result is 0.99, still page 0; at 380 it is 1.045, so page 1.
  expect([0, 360, 380, 400, 740, 800].map((x) => at(x))).toEqual([0, 0, 1, 1, 2, 2]);
  // In Arabic: a browser, then Android.
  expect([0, -380, -800].map((x) => at(x))).toEqual([0, 1, 2]);
  // An offset of 420 lies 1200 - 400 - 420 = 380 from the first page.
  expect([800, 420, 0].map((x) => at(x, true))).toEqual([0, 1, 2]);
});
