/*
 * Drives the finder of pharmacies, whose cards stand for the hours of duty: by day, by night or
 * round the clock. The grouped tests have a position in Casablanca and follow a pharmacy from the
 * list or the map to a call or to directions. The last test has no position and searches by city,
 * through a failed search and an empty result. The tour and the last answer about the position are
 * kept in localStorage, so skipTour has to run before the page is opened.
 */
import type { Page } from '@playwright/test';
import { chooseCity, map, raiseResults } from '../setup/finders.ts';
import { button, expect, sheet, sheetGone, test } from '../setup/fixtures.ts';
import { nameLinks } from '../setup/nameLinks.ts';

const casablanca = { latitude: 33.5731, longitude: -7.5898 };

/**
 * The cards are told apart by these texts, which they contain among others; a change of wording in
 * the app has to be followed here.
 */
const hours = { day: '09h:00', night: '00h:00', roundTheClock: 'En continu' };

const card = (page: Page, duty: keyof typeof hours) =>
  page.getByRole('button').filter({ hasText: hours[duty] });
const advice = (page: Page) => page.getByText('Il est préférable de contacter la pharmacie');
const searchBar = (page: Page, place: string) => button(page, place);

/** What the member last said when he was asked for his position. */
const answer = (page: Page) => page.evaluate(() => localStorage.getItem('gpsGivenPermission'));

/** For those who have been here before. */
const skipTour = (page: Page) => page.addInitScript(() => localStorage.setItem('pharmacy', 'SEEN'));

test.beforeEach(({ page }) => nameLinks(page));

test.describe('with access to the position', () => {
  test.use({ permissions: ['geolocation'], geolocation: casablanca });

  test('a visitor sees the tour first, then calls a pharmacy that is open at night', async ({
    page,
    open,
    seen,
    bars,
  }) => {
    await open();
    await button(page, 'Passer l’intro').click();
    await page.getByRole('button', { name: /^Pharmacies/ }).click();
    for (const step of [1, 2, 3, 4, 5]) {
      await expect(page.getByText(`${step}/5`)).toBeVisible();
      // Checked before each press, the last included, so it covers the whole tour: nothing may be
      // searched until the visitor has finished it.
      expect(seen(/pharmacies/)).toEqual([]);
      await button(page, step < 5 ? 'Suivant' : 'J’accède').click();
    }
    await expect(card(page, 'day')).toHaveText(/8\s*trouvées\s*Autour de moi$/);
    expect(await answer(page)).toBe('allow');

    await card(page, 'night').click();
    await expect(sheet(page).getByText('(4) TROUVÉES')).toBeVisible();
    await raiseResults(page);
    // More than one button may bear this name while the sheet is open; the last in the page
    // belongs to the advice.
    const closeAdvice = button(page, 'Fermer').last();
    // The lower edge of the button, rounded because boxes can have fractions of a pixel: y 765.6
    // and height 44 give 810.
    const end = async () => {
      const { y, height } = (await closeAdvice.boundingBox())!;
      return Math.round(y + height);
    };
    // Polled, because the box is measured at one instant and may not have come to rest. With a
    // lower bar of 34 the edge has to be at 810.
    await expect.poll(end, 'it stands on the lower bar').toBe(844 - bars.bottom);
    // The second press of a hurried member must not go through to what lies beneath: the sheet is
    // still needed for the next step.
    await closeAdvice.dblclick();
    await expect(advice(page)).toBeHidden();
    await sheet(page)
      .getByRole('button', { name: /^Pharmacie Atlas/ })
      .click();
    await expect(sheet(page).getByText('Adresse')).toBeVisible();
    await expect(sheet(page).getByText('4.1 Km')).toBeVisible();
    // Once closed, the advice does not come back when a pharmacy is opened from the list.
    await expect(advice(page)).toBeHidden();
    await sheet(page).getByRole('button', { name: 'Appeler' }).click();
    await expect(page).toHaveTitle(/^tel:0\d{9}$/);
    await expect(page.getByText('Evaluez votre expérience')).toBeVisible();
  });

  test('the map leads to the one pharmacy of a city that is open at night', async ({
    page,
    open,
  }) => {
    await skipTour(page);
    await open('PharmaciesScreen');
    await chooseCity(page, 'Agadir');
    await expect(card(page, 'day')).toHaveText(/2\s*trouvées\s*Agadir$/);
    await card(page, 'night').click();
    await expect(sheet(page).getByText('(1) TROUVÉE')).toBeVisible();
    await page.keyboard.press('Escape');
    await sheetGone(page);

    // Matches a pharmacy as well as a cluster with its number. The locator must find exactly one
    // element, so the next check fails if the map also shows a pharmacy that is open by day only.
    const pin = map(page).getByRole('button', { name: /^(Pharmacie|\d)/ });
    await expect(pin).toHaveAccessibleName('Pharmacie Atlas');
    await pin.click();
    await expect(sheet(page).getByText('Adresse')).toBeVisible();
    await expect(sheet(page).getByText('Km')).toBeHidden();
    await sheet(page).getByRole('button', { name: 'Direction' }).click();
    // Agadir lies near latitude 30 and longitude -9, so the directions lead to the city that was
    // chosen.
    await expect(page).toHaveTitle(/query=30\.\d+,-9\.\d+$/);
  });
});

test('without access it says why it asks, and finds in a city', async ({
  page,
  open,
  seen,
  disturb,
}) => {
  const why = page.getByText('identifier les pharmacies de garde');
  await skipTour(page);
  await open('PharmaciesScreen');
  await expect(why).toBeVisible();
  await button(page, 'J’ai compris').click();
  // The member agreed to the explanation, but the browser grants nothing, and it is the browser's
  // answer that is kept.
  expect(await answer(page)).toBe('deny');
  await card(page, 'day').click();
  await expect(why).toBeVisible();
  await button(page, 'J’ai compris').click();

  await chooseCity(page, 'Fès');
  await expect(searchBar(page, 'Fès')).toBeVisible();
  await expect(card(page, 'day')).toHaveText(/\d\s*trouvées\s*Fès$/);
  // A single request, by city. A search by position would add a second path and fail the
  // comparison.
  expect(seen(/pharmacies\/(city|position)/).map(({ path }) => path)).toEqual([
    expect.stringMatching(/city\/Fès$/),
  ]);

  disturb({ path: 'pharmacies/city', cut: true, times: 1 });
  await chooseCity(page, 'Rabat');
  await expect(page.getByText('Délai de connexion expiré !')).toBeVisible();
  await button(page, 'Fermer').click();
  // After the failure the bar no longer names a city, yet the press on the card below still
  // searches in Rabat.
  await expect(searchBar(page, 'Recherche par ville')).toBeVisible();
  // Nobody knows then how many there are: the card says nothing of it, and asks again.
  await expect(card(page, 'day')).toHaveText(/21h:00$/);
  await card(page, 'day').click();
  await expect(card(page, 'day')).toHaveText(/\d\s*trouvées\s*Rabat$/);

  await chooseCity(page, 'Ifrane');
  await card(page, 'night').click();
  // A ratio of 1 asks for the whole sentence to be on the screen, not just its first line.
  await expect(
    sheet(page).getByText('aucune pharmacie de garde de nuit n’est trouvée à Ifrane.'),
  ).toBeInViewport({ ratio: 1 });
});
