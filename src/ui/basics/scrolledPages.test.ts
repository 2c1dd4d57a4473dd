import { scrolledPages } from './scrolledPages';

test('counts from the first page on, wherever the system does', () => {
  const at = (x: number, countsFromLastPage?: boolean) =>
    scrolledPages(
      { contentOffset: { x }, contentSize: { width: 1200 }, layoutMeasurement: { width: 400 } },
      countsFromLastPage,
    );
  expect([0, 380, 800].map((x) => at(x))).toEqual([0, 0.95, 2]);
  // In Arabic: a browser, then Android.
  expect([0, -380, -800].map((x) => at(x))).toEqual([0, 0.95, 2]);
  expect([800, 420, 0].map((x) => at(x, true))).toEqual([0, 0.95, 2]);
});
