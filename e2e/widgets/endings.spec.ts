/*
 * Checks how an action announces its end: a passing band, a band that must be closed, or a last
 * page whose title takes the focus. The band tests replace the page's clock before the band
 * appears, so its timers can be run forward without waiting.
 */
import { button, expect, test } from '../setup/fixtures.ts';

test.beforeEach(({ showcase }) => showcase('endings'));

test('a band slides over a screen that can be used on, and goes by itself', async ({ page }) => {
  await page.clock.install();
  await button(page, 'Bande verte').click();
  const band = page.getByRole('status');
  await expect(band).toHaveText('Modification effectuée !');
  await button(page, 'Compter').click();
  await expect(page.getByText('Appuis : 1')).toBeVisible();
  await page.clock.runFor(5000);
  await expect(band).toBeHidden();
});

test('a band with a way out stays until it is taken', async ({ page }) => {
  await page.clock.install();
  await button(page, 'Bande blanche').click();
  // Four times the span after which the green band must be gone, and this one must still offer its
  // button.
  await page.clock.runFor(20_000);
  await button(page, 'Fermer').click();
  await expect(page.getByRole('status')).toBeHidden();
});

test('the last page of a request begins at its title', async ({ page }) => {
  await button(page, 'Page').click();
  await expect(page.getByRole('heading')).toBeFocused();
});
