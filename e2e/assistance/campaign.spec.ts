/*
 * Opens the app several times over to see when the campaign page comes up before the home page.
 * Signing in leads home; the next start shows the campaign, which survives a trip to its target
 * and back. Once ignored, it stays away at the following start.
 */
import type { Page } from '@playwright/test';
import { button, expect, quietHome, test } from '../setup/fixtures.ts';

const title = (page: Page) => page.getByRole('heading', { name: /^Vos réponses en/ });
const home = (page: Page) => page.getByText('Bonjour Salma Bennani');

test.beforeEach(quietHome);

test('a member follows the campaign, comes back to it, and dismisses it for good', async ({
  page,
  open,
  standIn,
}) => {
  const { attributes } = standIn.world.publications.lists.campaigns[0]!;
  Object.assign(attributes, {
    campaignActive: true,
    redirectTo: 'Don du sang',
    buttonLabelRedirection: 'Donner mon sang',
  });
  await page.addInitScript(() => localStorage.setItem('FINISHED_INTRODUCTION', 'true'));
  await open('Home', { member: '0600000001' });
  await expect(home(page)).toBeVisible();

  await open();
  await expect(title(page)).toBeVisible();
  await button(page, 'Donner mon sang').click();
  await expect(page.getByRole('heading', { name: 'Don du sang' })).toBeVisible();
  await page.goBack();
  await expect(title(page)).toBeVisible();
  await button(page, 'Non, ignorer').click();
  await expect(home(page)).toBeVisible();
  await expect(title(page)).toBeHidden();

  await open();
  await expect(home(page)).toBeVisible();
  // Gives a late campaign time to appear; checked at once, its absence would prove little.
  await page.waitForTimeout(1000);
  await expect(title(page)).toBeHidden();
});
