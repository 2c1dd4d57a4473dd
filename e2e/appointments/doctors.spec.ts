/*
 * Drives the doctor search as a user would: pick a speciality and a city or the current position,
 * search, then go on from the results by list, map or profile. The helpers find buttons by role
 * and name, and choose waits for the sheet to go before the next step. The tests use disturb to
 * make the servers fail or lag and seen to look at what was requested. Disturbances are mostly set
 * before the step that sends the request, since they have to be there when it goes out.
 */
import type { Page } from '@playwright/test';
import {
  button,
  expect,
  heading,
  quietHome,
  sheet,
  sheetGone,
  tab,
  test,
} from '../setup/fixtures.ts';

/**
 * Degrees, with a negative longitude for west. The browser reports this position to the tests that
 * are granted access to it.
 */
const casablanca = { latitude: 33.5731, longitude: -7.5898 };

/**
 * Only the start of the accessible name is matched, so the button is still found once a value is
 * chosen: its text is then "Casablanca", while its name still begins with "Ville". The name goes
 * into the pattern unescaped, so a character such as "(" would change its meaning.
 */
const criterion = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}`) });
/**
 * The texts passed in end in a count, such as "(4)", so waiting for this button also waits for the
 * result of that very search.
 */
const summary = (page: Page, text: string) => page.getByRole('button', { name: text });
/**
 * Doctors' names begin with "Dr". A cluster is named by its number and is therefore not counted as
 * a pin.
 */
const pins = (page: Page) => page.locator('.map').getByRole('button', { name: /^Dr/ });

/**
 * The exact name is needed because Playwright otherwise accepts a part of it, in any case. Without
 * the wait at the end, the next click could meet a sheet that is still closing.
 */
async function choose(page: Page, what: string, name: string) {
  await criterion(page, what).click();
  await sheet(page).getByRole('button', { name, exact: true }).click();
  await sheetGone(page);
}

test('a member finds a doctor in a city, and comes back the way he went', async ({
  page,
  open,
  standIn,
  disturb,
}) => {
  quietHome({ standIn, disturb });
  await open('Home', { member: '0600000001' });
  await button(page, 'Rendez-vous médical en ligne').click();
  // Searching stays impossible until both a speciality and a city are chosen.
  await expect(button(page, 'Rechercher')).toBeDisabled();
  await criterion(page, 'Spécialité').click();
  // Capitals find "Cardiologie", and "casa" below finds "Casablanca": the filter ignores case and
  // accepts a part of the name.
  await page.getByPlaceholder('Spécialité').fill('CARDIO');
  await sheet(page).getByRole('button', { name: 'Cardiologie' }).click();
  await criterion(page, 'Ville').click();
  await page.getByPlaceholder('Ville').fill('fes');
  await expect(page.getByText('Aucune ville ne correspond à votre recherche')).toBeVisible();
  await page.getByPlaceholder('Ville').fill('casa');
  await sheet(page).getByRole('button', { name: 'Casablanca' }).click();
  await button(page, 'Rechercher').click();
  await expect(heading(page, 'Médecins trouvés')).toBeVisible();

  await summary(page, 'Cardiologie Casablanca (4)').click();
  await expect(sheet(page).getByText('(4) trouvés')).toBeVisible();
  await page.getByPlaceholder('Nom du medecin').fill('ZNIBER');
  await expect(sheet(page).getByText('(1) trouvé')).toBeVisible();
  await expect(sheet(page).getByRole('button', { name: 'Voir profil' })).toHaveCount(1);
  // The field looks at doctors' names. The speciality they all share finds nobody.
  await page.getByPlaceholder('Nom du medecin').fill('cardiologie');
  await expect(sheet(page).getByText('Aucun', { exact: true })).toBeVisible();
  // The first step back closes the sheet and leaves the results; the second one leads to the form,
  // which still holds both choices.
  await page.goBack();
  await sheetGone(page);

  await page.goBack();
  await expect(heading(page, 'Trouver un médecin')).toBeVisible();
  // Eleven letters are cut to ten plus three dots, whereas "Casablanca", with exactly ten, stays
  // whole.
  await expect(criterion(page, 'Spécialité')).toHaveText('Cardiologi...');
  await expect(criterion(page, 'Ville')).toHaveText('Casablanca');
  await button(page, 'Retour').click();
  await expect(page.getByText('Mes raccourcis')).toBeVisible();
});

test.describe('with access to the position', () => {
  test.use({ permissions: ['geolocation'], geolocation: casablanca });

  test('a visitor finds doctors around him, and changes his search on the map', async ({
    page,
    open,
    disturb,
    seen,
  }) => {
    await open('MedicalAppointment');
    await choose(page, 'Spécialité', 'Cardiologie');
    await choose(page, 'Ville', 'Autour de moi');
    await expect(criterion(page, 'Ville')).toHaveText('Autour de moi');
    // Choosing the position sends no search by itself; that takes the button. On the map further
    // down, a new choice searches at once.
    expect(seen(/doctor\/search/)).toEqual([]);
    await button(page, 'Rechercher').click();
    await expect(summary(page, 'Cardiologie Autour de moi (4)')).toBeVisible();

    // Whoever is not found again goes on searching where he was.
    await page.context().clearPermissions();
    // With the permission withdrawn, asking for the position again leads to the explanation. The
    // dermatologists are then still searched around the earlier position.
    await button(page, 'Autour de moi').click();
    await button(page, 'J’ai compris').click();
    await choose(page, 'Spécialité', 'Dermatologie');
    await expect(summary(page, 'Dermatologie Autour de moi (4)')).toBeVisible();

    // Just one search fails. Rabat is given up and the summary shows the previous search again,
    // while the next choice, El Jadida, gets its answer.
    disturb({ path: 'doctor/search', status: 500, times: 1 });
    await choose(page, 'Ville', 'Rabat');
    await button(page, 'Réessayer plus tard').click();
    await expect(summary(page, 'Dermatologie Autour de moi (4)')).toBeVisible();
    await choose(page, 'Ville', 'El Jadida');
    await expect(summary(page, 'Dermatologie El Jadida (0)')).toBeVisible();
    // An empty result must also remove the pins of the search before.
    await expect(pins(page)).toHaveCount(0);
    await choose(page, 'Spécialité', 'Médecine générale');
    await expect(summary(page, 'Médecine générale El Jadida (2)')).toBeVisible();

    // Both doctors are first drawn as one button named "2". The exact name keeps out other buttons
    // on the map that merely contain that digit. Pressing it parts them into two pins.
    const cluster = page.locator('.map').getByRole('button', { name: '2', exact: true });
    await cluster.click();
    await expect(pins(page)).toHaveCount(2);
    await pins(page).first().click();
    await expect(sheet(page).getByText('Adresse')).toBeVisible();
    await sheet(page).getByRole('button', { name: 'Voir profil' }).click();
    await expect(heading(page, 'Médecins trouvés')).toBeHidden();
    // Coming back from the profile keeps the last search of the map, but not the sheet that led to
    // the profile.
    await page.goBack();
    await expect(summary(page, 'Médecine générale El Jadida (2)')).toBeVisible();
    await sheetGone(page);
  });

  test('without a city to choose he still searches around him', async ({ page, open, disturb }) => {
    const specialities = [{ name: 'Cardiologie' }];
    // The list of cities is empty but the specialities are there, so the form opens and the
    // position is the one place left to offer.
    disturb({ path: 'appointment/referential', status: 200, body: { cities: [], specialities } });
    // Cut a single time: the first press ends in a message to close, and the same press repeated
    // gets the four doctors without choosing anew.
    disturb({ path: 'doctor/search', cut: true, times: 1 });
    await open('MedicalAppointment');
    await choose(page, 'Spécialité', 'Cardiologie');
    await choose(page, 'Ville', 'Autour de moi');
    await button(page, 'Rechercher').click();
    await button(page, 'Fermer').click();
    await button(page, 'Rechercher').click();
    await expect(summary(page, 'Cardiologie Autour de moi (4)')).toBeVisible();
  });

  test('whoever goes back does not wait for the search', async ({ page, open, disturb }) => {
    await open('MedicalAppointment');
    await choose(page, 'Spécialité', 'Dermatologie');
    await choose(page, 'Ville', 'Casablanca');
    await button(page, 'Rechercher').click();
    await expect(heading(page, 'Médecins trouvés')).toBeVisible();
    // Set after the first search, so that only the one for Rabat is held up, by a second.
    disturb({ path: 'doctor/search', delay: 1000 });
    // Listening has to begin before the choice that sends the request, or the answer could be
    // missed. It is awaited only after the way back.
    const late = page.waitForResponse(/doctor\/search/);
    await choose(page, 'Ville', 'Rabat');
    await button(page, 'Retour').click();
    await late;
    // Gives the page time to act on the late answer. Checked at once, the form would still be
    // there even if the answer were about to open the results.
    await page.waitForTimeout(300);
    await expect(heading(page, 'Trouver un médecin')).toBeVisible();
    await expect(button(page, 'Rechercher')).toBeEnabled();
  });
});

test('without access to the position, he is told why it is asked for', async ({ page, open }) => {
  await open('MedicalAppointment');
  await choose(page, 'Spécialité', 'Oto-rhino-laryngologie');
  await criterion(page, 'Ville').click();
  // Done step by step because no city gets chosen here: the explanation comes up, and the search
  // button stays disabled until a real city is taken.
  await sheet(page).getByRole('button', { name: 'Autour de moi' }).click();
  await expect(page.getByText('nécessite une autorisation de localisation')).toBeVisible();
  await button(page, 'J’ai compris').click();
  await expect(button(page, 'Rechercher')).toBeDisabled();
  await choose(page, 'Ville', 'El Jadida');
  await button(page, 'Rechercher').click();
  await expect(page.getByText('Aucun médecin trouvé')).toBeVisible();
});

test('there is nothing to choose from without the lists of the servers, unless the phone keeps them', async ({
  page,
  open,
  disturb,
}) => {
  // The answer succeeds but holds no lists. It stays so for the whole test, so what can be chosen
  // later comes from the storage filled below.
  disturb({ path: 'appointment/referential', status: 200, body: {} });
  await open('Home', { member: '0600000001' });
  await button(page, 'Rendez-vous médical en ligne').click();
  await button(page, 'OK').click();
  await expect(page.getByText('Mes raccourcis')).toBeVisible();

  // Written while the home page is open. The next visit to the form reads it without a reload.
  await page.evaluate(() =>
    localStorage.setItem(
      'medicalAppointmentReferentials',
      JSON.stringify({ cities: [{ name: 'Casablanca' }], specialities: [{ name: 'Pédiatrie' }] }),
    ),
  );
  await button(page, 'Rendez-vous médical en ligne').click();
  await choose(page, 'Spécialité', 'Pédiatrie');
  await choose(page, 'Ville', 'Casablanca');
  await button(page, 'Rechercher').click();
  await expect(heading(page, 'Médecins trouvés')).toBeVisible();
});

test('a member has his appointments at hand', async ({ page, open }) => {
  await open('MedicalAppointment', { member: '0600000001' });
  await button(page, 'Mes prochains rendez-vous (4)').click();
  // A locator is looked up anew at each use, so it also serves after the sheet has been closed and
  // opened again.
  const upcoming = sheet(page).getByRole('button', { name: 'Afficher' });
  await expect(upcoming).toHaveCount(4);
  await tab(page, 'Passé(s)').click();
  await expect(sheet(page).getByText('Annulé')).toBeVisible();
  await sheet(page).getByRole('button', { name: 'Nouveau rendez-vous' }).first().click();
  await expect(heading(page, 'Trouver un médecin')).toBeHidden();
  await page.goBack();
  await button(page, 'Mes prochains rendez-vous (4)').click();
  await upcoming.first().click();
  await expect(heading(page, 'Trouver un médecin')).toBeHidden();
});

test('a member keeps a doctor among his favourites', async ({ page, open }) => {
  await open('MedicalAppointment', { member: '0600000001' });
  const favourites = button(page, 'Liste des médecins favoris');
  const profiles = sheet(page).getByRole('button', { name: 'Voir profil' });
  await favourites.click();
  await expect(profiles).toHaveCount(2);
  // Of the two favourites, one can be booked from the list.
  await expect(button(page, 'Prendre un rendez-vous')).toHaveCount(1);
  await profiles.first().click();
  // The button is named after the present state: pressing "Ajouté" removes the doctor, and it then
  // offers to add him.
  await button(page, 'Ajouté aux favoris').click();
  await expect(button(page, 'Ajouter aux favoris')).toBeVisible();
  await button(page, 'Retour').click();

  await favourites.click();
  await expect(profiles).toHaveCount(1);
});

test('in Arabic, too', async ({ page, open }) => {
  // Runs before the page's own scripts, so the first screen is already in Arabic. The labels
  // change, while specialities and cities keep their French names.
  await page.addInitScript(() => localStorage.setItem('language', 'ar'));
  await open('MedicalAppointment', { member: '0600000001' });
  await choose(page, 'التخصص', 'Cardiologie');
  await choose(page, 'المدينة', 'Casablanca');
  await button(page, 'بحث').click();
  await summary(page, 'Cardiologie Casablanca (4)').click();
  await expect(sheet(page).getByText('النتائج (4)')).toBeVisible();
  const first = sheet(page).getByRole('button', { name: 'عرض الملف' }).first();
  // The distance of the button's left edge from the left of the window. It shows that the layout
  // is mirrored, which translated texts alone would not prove.
  const { x } = (await first.boundingBox())!;
  expect(x).toBeGreaterThan(195);
});
