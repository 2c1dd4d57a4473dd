/*
 * Walks through the introduction on two builds. The production build is scrolled, skipped and
 * reloaded, with the opacity of the dots telling the current page; the development build is turned
 * with the arrow keys, with the page labels telling it.
 */
import { expect, test } from '../setup/fixtures.ts';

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

  // The second click of the pair must not count: the list of events below has to hold exactly one
  // entry.
  await page.getByText('Passer l’intro').dblclick();
  await expect(dots).toHaveCount(0);
  expect(seen(/device\/events/).map(({ body }) => body)).toEqual([{ name: 'Passer_intro' }]);

  // A reload keeps localStorage, so the welcome view has to follow the splash directly.
  await page.reload();
  await expect(page.getByText('Version 1.0.0')).toBeVisible();
  await expect(page.getByText('Accéder à mon espace')).toBeVisible();
});

test.describe('the keyboard', () => {
  test.use({ build: 'development' });

  test('turns the pages', async ({ page, open }) => {
    await open('Introduction');
    const shown = (number: number) => page.getByLabel(`${number} / 3`);
    await expect(shown(1)).toBeVisible();
    await page.keyboard.press('Tab');
    await page.keyboard.press('ArrowRight');
    await expect(shown(2)).toBeVisible();
    await page.keyboard.press('ArrowLeft');
    await expect(shown(1)).toBeVisible();
  });
});
