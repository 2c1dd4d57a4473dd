import { expect, test } from './setup/journey.ts';

test('a development build opens any screen by its id', async ({ open }) => {
  const page = await open('FaqScreen');
  await expect(page.getByText('FaqScreen')).toBeVisible();
});
