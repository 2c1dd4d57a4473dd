import { expect, test } from './setup/journey.ts';

test('a development build opens any screen by its id', async ({ open }) => {
  const page = await open('FaqScreen');
  await expect(page.getByText('FaqScreen')).toBeVisible();
});

test('a screen that the browser cannot fetch comes with the connection', async ({ page, open }) => {
  await page.route('**/Introduction*.js', (route) => route.abort());
  await open('Introduction');
  await expect(page.getByRole('progressbar')).toBeVisible();
  await page.unroute('**/Introduction*.js');
  await expect(page.getByText('Passer l’intro')).toBeVisible();
});
