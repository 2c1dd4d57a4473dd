/*
 * Checks that what a member must read or press last ends above the phone's lower bar, without
 * scrolling for the sheets of the table. Each entry of that table becomes one test: it opens a
 * screen, presses its way to the sheet and hands the last part to expectClear. The remaining tests
 * in the group scroll a list, scroll a title under the upper bar, or measure an embedded page. The
 * visitor's menu is measured outside the group, with the bars its fixture gives.
 */
import type { Locator, Page } from '@playwright/test';
import { button, expect, sheet, test } from '../setup/fixtures.ts';

const member = '0600000001';

/** Whole, and above the phone's lower bar. */
async function expectClear(part: Locator, bar: number) {
  await expect(part).toBeInViewport({ ratio: 1 });
  // The box is read anew at each poll, so a sheet still sliding up gets time to arrive. Rounding
  // down forgives a fraction of a pixel: an end at 752.6 counts as 752 and passes, 753 does not.
  const end = async () => {
    const { y, height } = (await part.boundingBox())!;
    return Math.floor(y + height);
  };
  await expect.poll(end).toBeLessThanOrEqual(bar);
}

test.describe('on a low phone with three buttons', () => {
  // The height of the screen less the lower bar: 800 - 48 = 752. It must follow the two values
  // below if they change.
  const bar = 752;
  test.use({
    viewport: { width: 360, height: 800 },
    bars: { top: 24, bottom: 48 },
    permissions: ['geolocation'],
    geolocation: { latitude: 33.5731, longitude: -7.5898 },
  });

  // An init script runs before the page's own scripts, so the mark is already stored when the
  // screen first looks for it.
  test.beforeEach(({ page }) =>
    page.addInitScript(() => localStorage.setItem('approovedEstablishments', 'SEEN')),
  );

  type Sheet = {
    screen: string;
    member?: string;
    /** What leads to it. */
    presses: ((page: Page) => Locator)[];
    /** What the member reads or presses last. */
    last: (page: Page) => Locator;
  };
  // Gives a function rather than a locator, because the table is built before any page exists. A
  // plain string also matches part of a name, hence the first of the matches.
  const named = (name: string | RegExp) => (page: Page) =>
    page.getByRole('button', { name }).first();
  const person = (name: string) => (page: Page) => page.getByRole('radio', { name });
  const text = (part: string) => (page: Page) => page.getByText(part);

  const sheets: Record<string, Sheet> = {
    'the beneficiary of a prior approval': {
      screen: 'createPec',
      member,
      presses: [person('Lina')],
      last: text('pour compléter votre demande'),
    },
    'the beneficiary of a claim': {
      screen: 'createAmc',
      member: '0600000002',
      presses: [person('Inès')],
      last: text('Veuillez confirmer que'),
    },
    'the beneficiary of a quote': {
      screen: 'DevisDepositScreen',
      member,
      presses: [named('Commencer'), person('Lina')],
      last: text('pour compléter la demande'),
    },
    'the help for a new login': {
      screen: 'changeUserIds',
      member,
      presses: [named('Information')],
      // The last text in the sheet that ends with a full stop, so the test does not depend on its
      // wording.
      last: (page) => sheet(page).getByText(/\.$/).last(),
    },
    'the products': {
      screen: 'ProspectingScreen',
      presses: [named(/^Produit/)],
      last: (page) => page.getByRole('radio').last(),
    },
    'the specialities': {
      screen: 'MedicalAppointment',
      presses: [named('Spécialité')],
      last: named('Pédiatrie'),
    },
    'the laboratories found': {
      screen: 'approvedEstablishment',
      presses: [named(/^Laboratoire/)],
      last: text('(8) TROUVÉES'),
    },
  };
  // What is left after the four named fields goes to open as it is: { member } for a prior
  // approval, an empty object for the products.
  for (const [name, { screen, presses, last, ...inputs }] of Object.entries(sheets)) {
    test(`the sheet with ${name} is read without scrolling`, async ({ page, open }) => {
      await open(screen, inputs);
      for (const press of presses) await press(page).click();
      await expectClear(last(page), bar);
    });
  }

  test('the last city can be pressed', async ({ page, open, disturb }) => {
    // Codes run from 0 to 29, so 'Ville 29' is the last of thirty cities, enough to need
    // scrolling. The answer is set before the screen opens and can ask for it.
    const body = Array.from({ length: 30 }, (_, code) => ({ name: `Ville ${code}`, code }));
    disturb({ path: 'prestataire/cities', status: 200, body });
    await open('approvedEstablishment');
    await button(page, 'Recherche par ville').click();
    // The wheel acts on what lies under the mouse, so the mouse must first be over the list.
    await button(page, 'Ville 1').hover();
    await page.mouse.wheel(0, 5000);
    await expectClear(button(page, 'Ville 29'), bar);
  });

  test('what scrolls away leaves the clock alone', async ({ page, open }) => {
    await open('LumoSos', { member });
    const title = page.getByRole('heading', { name: 'Vous êtes en urgence' });
    await title.hover();
    const { y, height } = (await title.boundingBox())!;
    // Leaves the last 10 pixels of the title inside the page but within the 24 of the upper bar. A
    // title at 100 with a height of 30 moves by 120 and ends at 10, so it counts as out of view
    // only if the content is cut off below the bar.
    await page.mouse.wheel(0, y + height - 10);
    await expect(title).not.toBeInViewport();
  });

  test('the page about blood donation ends above the bar', async ({ page, open }) => {
    await open('BloodCenters');
    await expectClear(page.locator('iframe'), bar);
  });
});

test("the visitor's menu ends with its networks in sight", async ({ page, open, bars }) => {
  await open('Login');
  await button(page, 'Menu').click();
  await expectClear(button(page, 'Instagram'), 844 - bars.bottom);
});
