import type { Browser } from '@playwright/test';
import { startStandIn } from '../../stand-in/server.ts';
import { builds } from '../setup/buildApps.ts';
import { test } from '../setup/fixtures.ts';
import { emptyBuild } from './buildApps.ts';
import { report } from './report.ts';

/** Milliseconds from the request to the first text, for somebody who was never here before. */
async function timeToFirstText(browser: Browser, address: string): Promise<number> {
  const context = await browser.newContext();
  const page = await context.newPage();
  // Returns as soon as the navigation is committed. Waiting for the load event could start the
  // watching after the text is already there, and report it too late.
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

test('the start, for somebody who was never here before', async ({ browser }) => {
  const app = await startStandIn({ appFolder: builds.production });
  const empty = await startStandIn({ appFolder: emptyBuild });
  const times = { app: [] as number[], empty: [] as number[] };
  for (let round = 0; round < 10; round += 1) {
    // The two take turns, so a slow spell of the machine touches both lists and not just one.
    times.empty.push(await timeToFirstText(browser, empty.address));
    times.app.push(await timeToFirstText(browser, app.address));
  }
  await Promise.all([app.stop(), empty.stop()]);

  // The best of each: whatever else the machine does only makes them longer.
  const [own, least] = [Math.min(...times.app), Math.min(...times.empty)];
  // 330 ms beside 300 ms for the empty app gives 1.10, which is just the aim.
  report(
    'First text',
    `${Math.round(own)} ms, ${(own / least).toFixed(2)} times an empty app’s`,
    '1.1',
  );
});
