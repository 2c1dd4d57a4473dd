import type { Browser } from '@playwright/test';
import { startStandIn } from '../stand-in/server.ts';
import { builds } from './setup/buildApps.ts';
import { expect, test } from './setup/journey.ts';

/** Milliseconds from the request to the first text, for somebody who was never here before. */
async function timeToFirstText(browser: Browser, address: string): Promise<number> {
  const context = await browser.newContext();
  const page = await context.newPage();
  await page.goto(address, { waitUntil: 'commit' });
  const time = await page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const look = () => {
          if (document.getElementById('root')?.textContent.trim()) resolve(performance.now());
          else requestAnimationFrame(look);
        };
        look();
      }),
  );
  await context.close();
  return time;
}

test('the app starts nearly as quickly as an empty one on the same libraries', async ({
  browser,
}) => {
  // Twenty first visits take long on a small machine.
  test.setTimeout(120_000);
  const app = await startStandIn({ appFolder: builds.production });
  const empty = await startStandIn({ appFolder: builds.empty });
  const times = { app: [] as number[], empty: [] as number[] };
  for (let round = 0; round < 10; round += 1) {
    times.empty.push(await timeToFirstText(browser, empty.address));
    times.app.push(await timeToFirstText(browser, app.address));
  }
  await Promise.all([app.stop(), empty.stop()]);

  // The best of each: whatever else the machine does only makes them longer.
  const ratio = Math.min(...times.app) / Math.min(...times.empty);
  console.log(`First text: ${Math.round(Math.min(...times.app))} ms, ${ratio.toFixed(2)} times`);
  // 1.4 at the time of writing. A part of the app that slips into what loads first costs far more.
  expect(ratio).toBeLessThan(1.7);
});
