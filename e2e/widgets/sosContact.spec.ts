/*
 * Checks the sheet where a member leaves an address and an emergency number. Each test starts with
 * the sheet open, fills its fields, then saves or puts it off. Results are read from the page's
 * `Appels` log, from the reopened fields and from the request bodies that `seen` returns.
 */
import type { Page } from '@playwright/test';
import { button, expect, test } from '../setup/fixtures.ts';

const address = (page: Page) =>
  page.getByRole('textbox', { name: 'Ajoutez votre adresse domicile' });
const phone = (page: Page) =>
  page.getByRole('textbox', { name: "Ajoutez un contact d'urgence (GSM)" });
const save = (page: Page) => page.getByText('Sauvegarder sur mon profil');

async function openSheet(page: Page) {
  await button(page, 'Mettre à jour').click();
  await expect(address(page)).toBeVisible();
}

test.beforeEach(async ({ page, showcase }) => {
  await showcase('sosContact');
  await openSheet(page);
});

test('a member leaves an address, and somebody else to call', async ({ page, seen }) => {
  // Two numbers are turned down before one passes: 0600000001 is known already, and 0512345678 is
  // refused although it has ten digits. The address is filled in meanwhile, so the number alone
  // keeps the save disabled.
  await phone(page).fill('0600000001');
  await address(page).fill('12, rue des Orangers, Rabat');
  await expect(page.getByText('Nous disposons déjà de ce numéro')).toBeVisible();
  await expect(save(page)).toBeDisabled();
  await phone(page).fill('0512345678');
  await expect(page.getByText('sur 10 chiffres')).toBeVisible();
  await expect(save(page)).toBeDisabled();

  await phone(page).fill('0712345678');
  // Clicked twice, but the list of requests at the end holds a single entry for this save.
  await save(page).dblclick();
  await expect(page.getByText('Appels : 0712345678')).toBeVisible();
  await expect(address(page)).toBeHidden();
  await page.getByText('Voir mon profil').click();
  await expect(page.getByText('Appels : 0712345678, profil')).toBeVisible();
  await expect(page.getByText('Coordonnées mis à jour')).toBeHidden();

  // Another address leaves the number alone.
  await openSheet(page);
  await expect(phone(page)).toHaveValue('0712345678');
  await address(page).fill('3, avenue Hassan II, Fès');
  await save(page).click();
  // The log keeps its order: the visit to the profile comes first, then the number that the second
  // save reports again, though only the address changed.
  await expect(page.getByText('profil, 0712345678')).toBeVisible();
  expect(seen(/attributes/).map(({ body }) => body)).toEqual([
    [
      { name: 'address', value: '12, rue des Orangers, Rabat' },
      { name: 'phone', value: '0712345678' },
    ],
    [
      { name: 'address', value: '3, avenue Hassan II, Fès' },
      { name: 'phone', value: '0712345678' },
    ],
  ]);
});

test('what was typed outlives a failure and "Plus tard"', async ({ page, disturb }) => {
  disturb({ path: 'attributes', status: 500 });
  await address(page).fill('12, rue des Orangers, Rabat');
  await save(page).click();
  await page.getByText('Réessayer plus tard').click();
  await button(page, 'Plus tard').click();
  await expect(address(page)).toBeHidden();
  await openSheet(page);
  await expect(address(page)).toHaveValue('12, rue des Orangers, Rabat');
  // A save that failed must not report a number.
  await expect(page.getByText('Appels :')).toHaveText('Appels : ');
});

test('what was typed is kept though the thanks for an earlier contact still show', async ({
  page,
}) => {
  await address(page).fill('12, rue des Orangers, Rabat');
  await save(page).click();
  await expect(address(page)).toBeHidden();
  // The thanks lie over the button.
  const reopen = () => button(page, 'Mettre à jour').press('Enter');
  // Opened from the keyboard: a click would wait until nothing covers the button.
  await reopen();
  await address(page).fill('3, avenue Hassan II, Fès');
  await button(page, 'Plus tard').click();
  await expect(address(page)).toBeHidden();
  await reopen();
  await expect(address(page)).toHaveValue('3, avenue Hassan II, Fès');
});
