import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { button, expect, quietHome, sheetGone, test } from '../setup/fixtures.ts';

const portrait = (page: Page) => button(page, 'Changer la photo de profil');
const greeting = (page: Page) => page.getByTestId('benifit_icon');
const contact = (page: Page) => page.getByText('Mes informations Supplementaires');

async function choosePhoto(page: Page) {
  // Has to wait before the tap that opens the dialog, or the event could pass unnoticed.
  const dialog = page.waitForEvent('filechooser');
  await button(page, 'Choisir depuis la galerie').click();
  const buffer = readFileSync('src/assets/app/icon.png');
  await (await dialog).setFiles({ name: 'moi.png', mimeType: 'image/png', buffer });
}

test.beforeEach(async ({ page, open, standIn, disturb }) => {
  quietHome({ standIn, disturb });
  await page.addInitScript(() => localStorage.setItem('sideMenu', 'SEEN'));
  await open('Home', { member: '0600000001' });
});

test('a member gives himself a face, and takes it away again', async ({
  page,
  standIn,
  disturb,
  seen,
}) => {
  const { members } = standIn.world;
  await button(page, 'Menu').click();
  await portrait(page).click();
  // The choice rises by itself.
  disturb({ path: 'zazidoriv/avatar', cut: true, times: 1 });
  await choosePhoto(page);
  await expect(page.getByText('Délai de connexion expiré !')).toBeVisible();
  await button(page, 'Fermer').click();
  // The failed upload has closed the choice, so the photo is picked from the start again.
  await portrait(page).click();
  await choosePhoto(page);
  await expect(portrait(page).locator('img')).toHaveCount(1);
  // Whatever was chosen, the others are shown a JPEG.
  expect(members.get('1001')?.avatar).toMatch(/^\/9j\//);
  // The name follows the new format: `moi.png` goes out as `moi.jpg`.
  expect(seen(/avatar/).at(-1)?.body).toEqual({ file: 'moi.jpg' });
  await button(page, 'Retour').click();
  await expect(greeting(page).locator('img')).toHaveCount(1);

  await greeting(page).click();
  await portrait(page).click();
  // The second click must neither send a second removal nor hit something else once the choice
  // closes.
  await button(page, 'Image par défaut').dblclick();
  await expect.poll(() => members.get('1001')?.avatar).toBeNull();
  // A count of zero would also hold for a button that is not there, so the button itself is
  // checked first.
  await expect(portrait(page)).toBeVisible();
  await expect(portrait(page).locator('img')).toHaveCount(0);
  // One upload that was cut, one that got through and one removal make three.
  expect(seen(/avatar/)).toHaveLength(3);
  await button(page, 'Retour').click();
  await expect(greeting(page).locator('img')).toHaveCount(0);
});

test('a member reads who he is to the insurer, and who belongs to him', async ({ page }) => {
  await greeting(page).click();
  // The sheet has to be gone first, as it could still cover the page or take the taps meant for
  // it.
  await sheetGone(page);
  await expect(page.getByText('A1/77100')).toBeVisible();
  await button(page, 'Voir moins').click();
  await expect(page.getByText('A1/77100')).toBeHidden();
  await expect(button(page, 'Voir plus')).toBeVisible();
  const family = ['Youssef Bennani', 'Lina Bennani', 'Adam Bennani'];
  // A list asks for exactly these three names in this order, so a missing or additional person
  // fails the test.
  await expect(page.getByTestId('benifit_card_name_3')).toHaveText(family);
});

test('whom to call in an emergency is changed where it is read', async ({
  page,
  open,
  standIn,
}) => {
  const { adherent } = standIn.world.members.get('1001')!;
  await greeting(page).click();
  await expect(page.getByText('Liste des bénéficiaires')).toBeVisible();
  await expect(contact(page)).toBeHidden();

  // The contact was hidden before; with a second address on record it appears. The home is opened
  // again so that the app loads the changed member.
  adherent.secondaryAddress = '12, rue des Orangers, Rabat';
  await open('Home', { member: adherent.phone });
  await greeting(page).click();
  // Goes up to the parent of the title, so that the "Modifier" of this section is found and not
  // another one.
  await contact(page).locator('..').getByRole('button', { name: 'Modifier' }).click();
  await page.getByRole('textbox', { name: "Ajoutez un contact d'urgence" }).fill('0712345678');
  await page.getByText('Sauvegarder sur mon profil').click();
  await expect(page.getByText('0712345678')).toBeVisible();
  expect(adherent.secondaryPhone).toBe('0712345678');
  await button(page, 'Fermer').click();
  await expect(page.getByText('Coordonnées mis à jour')).toBeHidden();
});
