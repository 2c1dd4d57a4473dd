/*
 * Measures how a very long list opens and scrolls in the production build on a slowed processor.
 * Each of five rounds starts from the home tab, times the list from the tap to its first card,
 * then records the frames while the wheel turns. The clocks run inside the page, so the way
 * between the test and the browser is not counted. The best figures of the rounds are reported
 * beside their targets.
 */
import type { Page } from '@playwright/test';
import { quietHome, test } from '../setup/fixtures.ts';
import { logIn } from '../setup/logIn.ts';
import { report } from './report.ts';

test.use({ build: 'production' });

/** Milliseconds from the tap on the tab to the first card. */
async function timeToOpen(page: Page): Promise<number> {
  // Not awaited yet: the listener has to be in the page before the tap below. The promise settles
  // once the first card is there, so the list must not be on the page beforehand.
  const time = page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        let tap = Number.POSITIVE_INFINITY;
        const options = { capture: true, once: true };
        // Listens in the capture phase, so the time is taken before the app's own handlers start
        // working on the click.
        window.addEventListener('click', () => (tap = performance.now()), options);
        const look = (now: number) => {
          if (document.querySelector('[data-testid=pecElementCard_0]')) resolve(now - tap);
          else requestAnimationFrame(look);
        };
        requestAnimationFrame(look);
      }),
  );
  await page.getByRole('tab', { name: 'Prises en charge' }).click();
  return time;
}

const scrollingTime = 3000;

/** How long each frame takes while the list runs through some 50 cards, in milliseconds. */
async function framesOfScrolling(page: Page): Promise<number[]> {
  const frames = page.evaluate(
    (time) =>
      new Promise<number[]>((resolve) => {
        const seen: number[] = [];
        // Each frame is measured from the one before, and the first merely gives the starting
        // time. `end` is declared further down but is set before the first frame calls this.
        const look = (last: number) =>
          requestAnimationFrame((now) => {
            seen.push(now - last);
            if (now < end) look(now);
            else resolve(seen);
          });
        const end = performance.now() + time;
        requestAnimationFrame(look);
      }),
    scrollingTime,
  );
  await page.mouse.move(200, 500);
  // Turns the wheel while the page is counting: 80 turns of 120 make 9,600 pixels, with at least
  // 1.6 of the 3 seconds spent in the pauses.
  for (let turn = 0; turn < 80; turn += 1) {
    await page.mouse.wheel(0, 120);
    await page.waitForTimeout(20);
  }
  return frames;
}

test('a list of 1,000 folders on a slow phone', async ({ page, open, standIn, disturb }) => {
  quietHome({ standIn, disturb });
  await logIn(page, open, '0600000010');
  const home = page.getByRole('tab', { name: 'Accueil' });
  await home.click();
  const devtools = await page.context().newCDPSession(page);
  // Set after logging in, so just the measured part runs at a quarter of the speed.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });

  const rounds: { opening: number; frames: number[] }[] = [];
  for (let round = 0; round < 5; round += 1) {
    const opening = await timeToOpen(page);
    await page.waitForTimeout(1000);
    rounds.push({ opening, frames: await framesOfScrolling(page) });
    await home.click();
    await page.waitForTimeout(1000);
  }

  // The best of all: whatever else the machine does only makes them longer.
  const opening = Math.min(...rounds.map((round) => round.opening));
  // Takes the worst frame of each round and then the smallest of these: rounds with worst frames
  // of 80, 45 and 60 ms would give 45.
  const longestFrame = Math.min(...rounds.map(({ frames }) => Math.max(...frames)));
  // Frames per millisecond, turned into seconds when reported: 180 frames in 3000 ms are 0.06, or
  // 60 a second.
  const frames = Math.max(...rounds.map((round) => round.frames.length)) / scrollingTime;
  report('1,000 folders open after', `${Math.round(opening)} ms`, '1000 ms');
  report('Longest frame while scrolling', `${Math.round(longestFrame)} ms`, '50 ms');
  report('Frames a second', `${Math.round(1000 * frames)}`, '60');
});
