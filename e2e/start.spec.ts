import { expect, test } from './setup/journey.ts';

test('the app starts with the splash picture and lands on a screen', async ({ open }) => {
  const page = await open();
  await expect(page.getByText('Login')).toBeVisible();
});

test('a development build opens any screen by its id', async ({ open }) => {
  const page = await open('FaqScreen');
  await expect(page.getByText('FaqScreen')).toBeVisible();
});
