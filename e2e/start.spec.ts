/*
 * Opens single screens by their id and checks that one appears, that one recovers once its script
 * can be fetched, and that a screen too high for its window can be scrolled.
 */
import { expect, test } from './setup/journey.ts';

test('a development build opens any screen by its id', async ({ open }) => {
  const page = await open('FaqScreen');
  await expect(page.getByText('FaqScreen')).toBeVisible();
});

test('a screen that the browser cannot fetch comes with the connection', async ({ page, open }) => {
  // The route has to stand before the screen is opened, because it catches only requests made
  // after it. Removing it later brings the connection back.
  await page.route('**/Introduction*.js', (route) => route.abort());
  await open('Introduction');
  await expect(page.getByRole('progressbar')).toBeVisible();
  await page.unroute('**/Introduction*.js');
  await expect(page.getByText('Passer l’intro')).toBeVisible();
});

test('a screen scrolls in a window that is too low for it', async ({ page, open }) => {
  await page.setViewportSize({ width: 360, height: 480 });
  await open('Login', { data: true });
  const help = page.getByRole('button', { name: 'Contactez-nous' });
  await expect(help).not.toBeInViewport();
  await page.mouse.move(180, 240);
  // It hears nothing in its first moment.
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(help).toBeInViewport({ timeout: 200 });
  }).toPass();
});
