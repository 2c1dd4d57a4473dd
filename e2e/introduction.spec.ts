/*
 * Goes through the introduction in the production build: its dots follow the page in view, leaving
 * it early is reported, and a reload leads straight to the login.
 */
import { expect, test } from './setup/journey.ts';

test.use({ build: 'production' });

test('the introduction is shown once', async ({ page, open, seen }) => {
  await open();
  const dots = page.getByTestId(/^pagination_wrapper_/);
  await expect(dots).toHaveCount(3);
  await expect(dots.nth(0)).toHaveCSS('opacity', '1');
  const secondPage = page.getByTestId('introduction_slider_2_image');
  await secondPage.evaluate((picture) => picture.scrollIntoView({ inline: 'center' }));
  await expect(dots.nth(1)).toHaveCSS('opacity', '1');
  await expect(dots.nth(0)).toHaveCSS('opacity', '0.2');

  // Two quick presses must still give a single event, which the exact list below checks.
  await page.getByText('Passer l’intro').dblclick();
  await expect(dots).toHaveCount(0);
  expect(seen(/device\/events/).map(({ body }) => body)).toEqual([{ name: 'Passer_intro' }]);

  await page.reload();
  await expect(page.getByText('Version 1.0.0')).toBeVisible();
  await expect(page.getByText('Accéder à mon espace')).toBeVisible();
});
