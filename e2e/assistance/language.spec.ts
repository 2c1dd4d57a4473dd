/*
 * Changes the language in the settings and at the first launch, and compares what is shown with
 * what the browser stores. A choice counts only once it is confirmed; until then storage keeps its
 * old value.
 */
import type { Page } from '@playwright/test';
import { button, expect, quietHome, test } from '../setup/fixtures.ts';

const stored = (page: Page) => page.evaluate(() => localStorage.getItem('language'));

async function choose(page: Page, from: string, to: string) {
  await page.getByRole('button', { name: from }).click();
  await page.getByRole('radio', { name: to }).click();
}

test('a member takes up Arabic, for his messages too', async ({
  page,
  open,
  standIn,
  disturb,
  seen,
}) => {
  quietHome({ standIn, disturb });
  await open('LanguageSetting', { member: '0600000002' });
  // Nothing was ever chosen: French can be made sure of.
  await expect(button(page, 'Appliquer')).toBeEnabled();
  await choose(page, 'Français', 'عربية');
  // Leaving without confirming stores nothing, but the choice is still there to be applied.
  await button(page, 'Retour').click();
  await expect(page.getByText('Choix de la langue')).toBeVisible();
  expect(await stored(page)).toBeNull();
  await button(page, 'Appliquer').dblclick();
  await expect(page.getByText('Karim Alaoui').first()).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
  expect(await stored(page)).toBe('ar');
  // The device is registered again in the new language, shortly after the page has changed, hence
  // the polling.
  await expect.poll(() => seen(/zazidoriv\/devices/).at(-1)?.headers['accept-language']).toBe('ar');

  await open('LanguageSetting');
  await expect(button(page, 'تطبيق')).toBeDisabled();
  // The button follows the difference from the stored language: choosing another enables it,
  // returning to Arabic disables it.
  await choose(page, 'عربية', 'Français');
  await expect(button(page, 'تطبيق')).toBeEnabled();
  await choose(page, 'Français', 'عربية');
  await expect(button(page, 'تطبيق')).toBeDisabled();
});

test.describe('on a phone that speaks Arabic', () => {
  // The browser's language decides what is shown while nothing is stored.
  test.use({ locale: 'ar-MA' });

  test('a newcomer begins in Arabic and goes on in French', async ({ page, open }) => {
    await open('FirstLaunchLanguageSetting');
    await expect(page.getByRole('heading', { name: 'اللغة' })).toBeVisible();
    expect(await stored(page)).toBeNull();
    await choose(page, 'عربية', 'Français');
    await button(page, 'دخول').click();
    await expect(button(page, 'Passer l’intro')).toBeVisible();
    expect(await stored(page)).toBe('fr');
  });
});
