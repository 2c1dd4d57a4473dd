/*
 * Checks the emergency call screen for a member whose position is known, for a member whose report
 * fails, and for a visitor who is not logged in. Every test presses the call button and then reads
 * the dialled number from the page title, with nameLinks set up beforehand. What was sent to the
 * server is taken from the recorded requests that match the report path. The tests differ in what
 * must come before dialling: a full report, a failed one, or none at all.
 */
import type { Page } from '@playwright/test';
import { helpAgentNumbers } from '../../src/core/i18n/publisher.ts';
import type { SosCallRequest } from '../../src/core/server/records/assistance';
import { button, expect, popUp, quietHome, test } from '../setup/fixtures.ts';
import { nameLinks } from '../setup/nameLinks.ts';

const dialler = `tel:${helpAgentNumbers.sos}`;

const call = (page: Page) => button(page, 'Appeler');
const calling = (page: Page) => page.getByLabel('en cours de traitement');
const reports = /emergency\/pec\/sos\/call/;

test.beforeEach(({ page }) => nameLinks(page));

test.describe('with access to the position', () => {
  // These settings hold for this group alone. The tests after it run without the permission, which
  // is why the failed report further down carries an empty position.
  test.use({
    permissions: ['geolocation'],
    geolocation: { latitude: 33.5731, longitude: -7.5898 },
  });

  test('a member says where he lives; help learns it with his call', async ({
    page,
    open,
    standIn,
    disturb,
    hold,
    seen,
  }) => {
    quietHome({ standIn, disturb });
    await open('Home', { member: '0600000001' });
    await expect(page.getByText('Services d’urgences Lumo SOS')).toBeVisible();
    await page.getByRole('button', { name: /^Lumo\s+S\.O\.S$/ }).click();
    await expect(page.getByText('Besoin de vos coordonnées.')).toBeVisible();
    await button(page, 'Mettre à jour').click();
    await page.getByRole('textbox', { name: 'Ajoutez votre adresse domicile' }).fill('Rabat');
    await button(page, 'Sauvegarder sur mon profil').click();
    await expect(page.getByText('Coordonnées mis à jour')).toBeVisible();
    await expect(page.getByText('Besoin de vos coordonnées.')).toBeHidden();
    await button(page, 'Fermer').click();

    // The answer is held back before the press. Otherwise it could arrive before the waiting sign
    // had been looked for, and the order of report first, dialling second would go unproved.
    const answer = hold({ path: 'sos/call' });
    await call(page).click();
    await expect(calling(page)).toBeVisible();
    // This passes at once if the title differs, so it has to follow the waiting sign, which shows
    // that the press has been taken up.
    await expect(page).not.toHaveTitle(dialler);
    answer();
    await expect(page).toHaveTitle(dialler);
    await expect(calling(page)).toBeHidden();
    expect(seen(reports)).toHaveLength(1);
    // The member's record is split off because it is compared loosely, by two fields, while the
    // rest must match exactly: an extra field in the report would fail the test.
    const { adhesion, ...report } = seen(reports)[0]!.body as SosCallRequest;
    // The address is the one typed a moment ago, so the report must use the saved profile and not
    // what was loaded at the start.
    expect(adhesion).toMatchObject({ nomAdherent: 'Salma Bennani', secondaryAddress: 'Rabat' });
    // The position travels as text: latitude 33.5731 from the settings above arrives as '33.5731'.
    expect(report).toEqual({
      beneficiaries: [
        { nomBeneficiaire: 'Salma Bennani' },
        { nomBeneficiaire: 'Youssef Bennani' },
        { nomBeneficiaire: 'Lina Bennani' },
        { nomBeneficiaire: 'Adam Bennani' },
      ],
      location: { longitude: '-7.5898', latitude: '33.5731' },
    });

    // The dashboard asks for the address no more.
    await button(page, 'Retour').click();
    await expect(page.getByText('Mes raccourcis')).toBeVisible();
    await expect(page.getByText('Services d’urgences Lumo SOS')).toBeHidden();
  });
});

test('a member whose call can’t be reported is put through', async ({
  page,
  open,
  disturb,
  seen,
}) => {
  disturb({ path: 'sos/call', status: 500 });
  await open('LumoSos', { member: '0600000002' });
  await call(page).click();
  await expect(page).toHaveTitle(dialler);
  // Without a position both fields are still sent, as empty strings. The title was checked first,
  // so the failure has not kept the call from going out.
  expect(seen(reports)[0]!.body).toMatchObject({ location: { longitude: '', latitude: '' } });
  await expect(popUp(page)).toBeHidden();
});

test('a visitor calls at once, and reads what the assistance does', async ({
  page,
  open,
  seen,
}) => {
  await open('Login');
  await page.getByRole('button', { name: /^Lumo\s+S\.O\.S$/ }).click();
  await call(page).click();
  await expect(page).toHaveTitle(dialler);
  // Looked at after the title has changed: a report sent ahead of the call, as for a member, would
  // be in the list by now.
  expect(seen(reports)).toEqual([]);

  await button(page, 'Assistance téléphonique').click();
  // A locator is looked up anew at each use, so the same one can show that opening the second
  // section closes the first.
  const first = page.getByText('Une équipe est à votre écoute');
  await expect(first).toBeVisible();
  await button(page, 'Accompagnement médical').click();
  await expect(page.getByText('Des médecins urgentistes')).toBeVisible();
  await expect(first).toBeHidden();

  await page.getByRole('button', { name: /conditions d'éligibilité/ }).click();
  const conditions = page.getByRole('dialog', { name: "Conditions d'éligibilité" });
  await expect(conditions).toContainText("Être affilié à un contrat collectif d'assurance");
  await conditions.getByText('Fermer').click();
  await expect(conditions).toBeHidden();
});
