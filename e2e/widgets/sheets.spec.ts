/*
 * Checks in a browser how a sheet opens, closes and reports its closes. Each test begins on the
 * `sheets` showcase with the count of closes at 0, acts on the page as a member would, and reads
 * the result from labels there: `Fermetures` counts the closes that were told, `Appuis` the
 * presses inside the sheet. The second label tells a sheet that kept its state from one that was
 * opened anew.
 */
import type { Page, Route } from '@playwright/test';
import { button, expect, settled, test } from '../setup/fixtures.ts';

const closes = (page: Page, count: number) =>
  expect(page.getByText('Fermetures :')).toHaveText(`Fermetures : ${count}`);

test.beforeEach(async ({ page, showcase }) => {
  await showcase('sheets');
  await closes(page, 0);
});

test('a sheet tells each of its closes once', async ({ page }) => {
  const ways = [
    () => button(page, 'Fermer').last().click(),
    () => page.keyboard.press('Escape'),
    () => page.mouse.click(195, 40),
    async () => {
      await page.mouse.move(195, 535);
      await page.mouse.down();
      await page.mouse.move(195, 800, { steps: 8 });
      await page.mouse.up();
    },
  ];
  // The page is not reloaded between rounds, so the count adds up: `times` starts at 0, and the
  // four ways must leave 1, 2, 3 and 4. A close that is told twice throws off the rounds after it.
  for (const [times, close] of ways.entries()) {
    await button(page, 'Ouvrir').click();
    // A click that has to wait would scroll the sheet away from where the drag begins.
    await expect(button(page, 'Appuis : 0')).toBeVisible();
    await settled(page);
    await button(page, 'Appuis : 0').click();
    await page.waitForTimeout(400);
    await close();
    await closes(page, times + 1);
    await expect(button(page, 'Appuis : 1')).toBeHidden();
  }
});

test('all rows of a sheet that opens low are within reach', async ({ page }) => {
  await button(page, 'Deux hauteurs').click();
  const top = async () => (await button(page, 'Ligne 1').boundingBox())?.y;
  await expect.poll(top).toBeGreaterThan(600);
  await page.mouse.move(195, 750);
  // It hears nothing in its first moment.
  await expect(async () => {
    // Each try scrolls by 10 pixels and gives the first row 500 ms to rise from below 600 to above
    // 300. If it stays low, the scroll is sent again.
    await page.mouse.wheel(0, 10);
    await expect.poll(top, { timeout: 500 }).toBeLessThan(300);
  }).toPass();
  await button(page, 'Ligne 25').click();
  await expect(page.getByText('Choix : 25')).toBeVisible();
});

test('a sheet hears the back button from its first moment', async ({ page }) => {
  await page.evaluate(() => {
    // The key is sent inside the page, in the callback that follows the dialog's arrival in the
    // document: one sent from the test would come later. Disconnecting first keeps it to one key.
    const appearance = new MutationObserver(() => {
      if (!document.querySelector('[role=dialog]')) return;
      appearance.disconnect();
      window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
    });
    appearance.observe(document.body, { childList: true, subtree: true });
  });
  await button(page, 'Ouvrir').click();
  await closes(page, 1);
});

test('a sheet asked for while it closes opens anew', async ({ page }) => {
  await button(page, 'Ouvrir').click();
  // This press takes the sheet to 1, so the 0 expected below has to come from a new one.
  await button(page, 'Appuis : 0').click();
  await button(page, 'Fermer et ouvrir').click();
  await expect(button(page, 'Appuis : 0')).toBeVisible();
  // Its owner wants it open, and does not hear of a close.
  await closes(page, 0);
});

test('a sheet that can not be loaded leaves the screen as it was', async ({ page }) => {
  // Has a name because `unroute` needs the same function to lift the block. The opening that fails
  // counts as one close.
  const loseConnection = (route: Route) => route.abort();
  await page.route('**', loseConnection);
  await button(page, 'Ouvrir').click();
  await closes(page, 1);
  await page.unroute('**', loseConnection);
  await button(page, 'Ouvrir').click();
  await expect(button(page, 'Appuis : 0')).toBeVisible();
});

test('only what lies on top is reached', async ({ page }) => {
  await button(page, 'Couche').click();
  await button(page, 'Feuille').click();
  await expect(button(page, 'Appuis : 0')).toBeVisible();
  await expect(button(page, 'Masquer')).toBeHidden();
  await page.keyboard.press('Escape');
  await closes(page, 1);
  await button(page, 'Masquer').click();
  await expect(button(page, 'Masquer')).toBeHidden();
});

test('a sheet goes with its screen and is back with it, as it was', async ({ page }) => {
  await button(page, 'Ouvrir').click();
  await button(page, 'Appuis : 0').click();
  await button(page, 'Autre écran').click();
  // The screen's own spinner hears the back button, though the screen listens too.
  await expect(page.getByRole('progressbar')).toBeVisible();
  // Each press of the key takes away one thing: the spinner, then the second screen, then the
  // sheet that came back with its count of 1.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(page.getByText('Second écran')).toBeVisible();
  await expect(button(page, 'Appuis : 1')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Second écran')).toBeHidden();
  await button(page, 'Appuis : 1').click();
  await page.keyboard.press('Escape');
  await closes(page, 1);
});
