/*
 * Drives the finder of health establishments by position, by city and on the map, and checks what
 * it says when a search finds nothing, fails or answers late. The grouped tests grant a position
 * in Casablanca; the later ones have none and so meet the explanation of why it is asked for. A
 * card shows the count for its kind, and pressing it opens the results in a sheet or, where the
 * count is not known, searches again. A first visit starts with a tour, so a test either walks
 * through it with takeTour or calls skipTour before opening the page.
 */
import type { Page } from '@playwright/test';
import { chooseCity, map, raiseResults } from '../setup/finders.ts';
import { button, expect, sheet, sheetGone, test } from '../setup/fixtures.ts';
import { nameLinks } from '../setup/nameLinks.ts';

const casablanca = { latitude: 33.5731, longitude: -7.5898 };

/** The counts on the cards; each card starts with its kind. */
const card = (page: Page, kind: string) =>
  page.getByRole('button', { name: new RegExp(`^${kind}`) });
const permission = (page: Page) => page.getByText('nécessite une autorisation de localisation');

test.beforeEach(({ page }) => nameLinks(page));

async function takeTour(page: Page) {
  // The counter is awaited before the press, because steps 1 to 4 share the same button text and a
  // quick second press could land on the step before. Step 5 ends with a button of its own.
  for (const step of [1, 2, 3, 4, 5]) {
    await expect(page.getByText(`${step}/5`)).toBeVisible();
    await button(page, step < 5 ? 'Suivant' : 'J’accède').click();
  }
}

/** For those who have been here before. */
const skipTour = (page: Page) =>
  page.addInitScript(() => localStorage.setItem('approovedEstablishments', 'SEEN'));

test.describe('with access to the position', () => {
  test.use({ permissions: ['geolocation'], geolocation: casablanca });

  test('a visitor is led through the finder, calls a laboratory and is asked how it went', async ({
    page,
    open,
    seen,
  }) => {
    await open();
    await button(page, 'Passer l’intro').click();
    await page.getByRole('button', { name: 'Centres de' }).click();
    await takeTour(page);
    // The searches go out after the last press of the tour, so the count is polled until it
    // reaches two.
    await expect.poll(() => seen(/search\/location/).length).toBe(2);

    await card(page, 'Laboratoire').click();
    await expect(sheet(page).getByText('(8) TROUVÉES')).toBeVisible();
    await raiseResults(page);
    const first = sheet(page).getByRole('button', { name: /^Laboratoire Derb Sultan/ });
    await first.click();
    await expect(sheet(page).getByText('Adresse')).toBeVisible();
    await expect(sheet(page).getByText('1.7 Km')).toBeVisible();
    await sheet(page).getByRole('button', { name: 'Appeler' }).click();
    // A zero and nine more digits, ten in all, with nothing after them.
    await expect(page).toHaveTitle(/^tel:0\d{9}$/);
    await expect(page.getByText('Evaluez votre expérience')).toBeVisible();
  });

  test('the map parts its clusters, opens a place and leads there', async ({ page, open }) => {
    await skipTour(page);
    await open('approvedEstablishment');
    await card(page, 'Laboratoire').click();
    await expect(sheet(page)).toBeVisible();
    await page.keyboard.press('Escape');
    await sheetGone(page);

    // The wheel acts on whatever lies under the pointer, so the pointer has to be over the map
    // first.
    await page.mouse.move(195, 600);
    // Matches a button named by a number alone, such as "8"; the pin of a single place begins with
    // its kind and is left out.
    const cluster = map(page).getByRole('button', { name: /^\d+$/ });
    // One turn of the wheel may not bring the pins close enough together, so it is repeated until
    // a cluster shows. The short timeout keeps each round brief.
    await expect(async () => {
      await page.mouse.wheel(0, 300);
      await expect(cluster.first()).toBeVisible({ timeout: 500 });
    }).toPass();
    const laboratory = map(page).getByRole('button', { name: /^Laboratoire/ });
    // Pressing a cluster may leave smaller ones, so this goes on until none remains. The count is
    // asked first because a click on a cluster that has already gone would wait for it in vain.
    await expect(async () => {
      if (await cluster.count()) await cluster.first().click();
      await expect(cluster).toHaveCount(0, { timeout: 1000 });
    }).toPass();
    // A finger that moves the map presses nothing.
    const place = (await laboratory.first().boundingBox())!;
    // The press begins on the pin, 10 right and 20 below its corner, and ends at 60 and 80. The
    // move is sent in five steps so that the map sees a drag and not a jump.
    await page.mouse.move(place.x + 10, place.y + 20);
    await page.mouse.down();
    await page.mouse.move(place.x + 60, place.y + 80, { steps: 5 });
    await page.mouse.up();
    // Nothing is expected to appear, so there is nothing to wait for. Without the pause the check
    // below would pass before a sheet that opens late.
    await page.waitForTimeout(1300);
    await sheetGone(page);

    await laboratory.first().click();
    await expect(sheet(page).getByText('Adresse')).toBeVisible();
    await sheet(page).getByRole('button', { name: 'Direction' }).click();
    // Latitude comes first, as in "query=33.57,-7.58"; swapped values would not match.
    await expect(page).toHaveTitle(/query=33\.\d+,-7\.\d+$/);
  });

  test('a press on a card looks again for a phone that was not found', async ({ page, open }) => {
    await page.addInitScript(() => {
      const { geolocation } = navigator;
      geolocation.getCurrentPosition = (_, onError) => {
        Reflect.deleteProperty(geolocation, 'getCurrentPosition');
        const timeout = 3;
        onError?.({ code: timeout } as GeolocationPositionError);
      };
    });
    await skipTour(page);
    await open('approvedEstablishment');
    // The name holds no number because no search has succeeded yet. The press asks for the
    // position again, and then the count of 8 appears.
    await button(page, 'Laboratoire Autour de moi').click();
    await expect(card(page, 'Laboratoire')).toHaveText(/8\s*Trouvés\s*Autour de moi/);
  });

  test('an older search changes nothing once a newer one is asked', async ({ page, open }) => {
    const { promise: newerAnswer, resolve: answerOlder } = Promise.withResolvers<void>();
    // Holds the search by position alone; the search by city has another path and is answered as
    // usual. When released, the older search fails, so a late error message would give it away as
    // well as a changed count.
    await page.route(/search\/location/, async (route) => {
      await newerAnswer;
      await route.fulfill({ status: 500, json: {} });
    });
    await skipTour(page);
    // The wait is set up before the answer is released, or the response could pass unnoticed.
    const late = page.waitForResponse(/search\/location/);
    // The city may be chosen only after the first search has really gone out; otherwise there
    // would be no older request for the newer one to overtake.
    await Promise.all([page.waitForRequest(/search\/location/), open('approvedEstablishment')]);
    await chooseCity(page, 'Rabat');
    const found = /5\s*Trouvés\s*Rabat/;
    await expect(card(page, 'Laboratoire')).toHaveText(found);
    answerOlder();
    await late;
    // The response reaches the browser before the page has dealt with it. The pause gives a wrong
    // change time to show.
    await page.waitForTimeout(300);
    await expect(card(page, 'Laboratoire')).toHaveText(found);
    await expect(page.getByText('A8000')).toBeHidden();
  });
});

test('says so when nobody is found, and when a search fails', async ({ page, open, disturb }) => {
  await skipTour(page);
  await open('approvedEstablishment');
  await button(page, 'J’ai compris').click();
  const search = page.getByRole('button', { name: 'Recherche par ville' });
  await search.click();
  await expect(page.getByPlaceholder('Recherche par ville')).toBeFocused();
  // Going back leaves the search field, and the second press shows that it can be opened again
  // afterwards.
  await page.goBack();
  await search.click();
  await page.getByPlaceholder('Recherche par ville').fill('if');
  await button(page, 'Ifrane').click();
  await expect(
    page.getByText('Nous n’avons pas de prestataire actuellement sur Ifrane.'),
  ).toBeVisible();
  await button(page, 'D’accord').click();

  // Nobody knows then how many there are: the card says nothing of it, and asks again.
  disturb({ path: 'search/city', cut: true, times: 1 });
  await chooseCity(page, 'Rabat');
  await expect(page.getByText('Délai de connexion expiré !')).toBeVisible();
  await button(page, 'Fermer').click();
  // The cut was set for one answer, so this press repeats the search for Rabat and gets its 5
  // results.
  await button(page, 'Laboratoire Rabat').click();
  await expect(card(page, 'Laboratoire')).toHaveText(/5\s*Trouvés\s*Rabat/);
});

test('without access it says why it asks, and finds in a city', async ({
  page,
  open,
  seen,
  disturb,
}) => {
  await open('approvedEstablishment');
  await takeTour(page);
  await expect(permission(page)).toBeVisible();
  await button(page, 'J’ai compris').click();
  await card(page, 'Laboratoire').click();
  await expect(permission(page)).toBeVisible();
  await button(page, 'J’ai compris').click();
  await expect(permission(page)).toBeHidden();

  // The map is not waited for longer than a few seconds.
  disturb({ path: 'address=Rabat', delay: 60_000 });
  await chooseCity(page, 'Rabat');
  // The limit is far below the 60 seconds by which the address is delayed, so the count can't have
  // waited for that answer.
  await expect(card(page, 'Laboratoire')).toHaveText(/5\s*Trouvés\s*Rabat/, { timeout: 15_000 });
  // One search in all, by city: while the position was refused, no search around the member was
  // sent.
  expect(seen(/search/).map(({ body }) => body)).toEqual([{ cityCode: 'RAB' }]);
  await card(page, 'Laboratoire').click();
  await expect(sheet(page).getByText('Laboratoire Agdal')).toBeVisible();
  await expect(sheet(page).getByText('Km')).toBeHidden();

  // What was found there is not around the member.
  await page.keyboard.press('Escape');
  await button(page, 'Autour de moi').click();
  await button(page, 'J’ai compris').click();
  // The card still carries the count from Rabat, but the member has since asked for places around
  // him. Pressing it must therefore explain the permission again and not open the list of Rabat.
  await button(page, 'Laboratoire 5 Trouvés Rabat').click();
  await expect(permission(page)).toBeVisible();
});
