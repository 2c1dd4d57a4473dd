/*
 * Covers the home of complementary cover: its tour on a first visit, the tiles that lead to a
 * filtered list, the list itself, depositing a claim, the menu and the mirrored Arabic layout. The
 * first test signs in by hand and goes through the tour; the later ones store a mark that keeps it
 * away before the page loads. Filters and paging are checked by the bodies of the requests to
 * amc/list, in the order they were sent, and by the cards on screen.
 */
import type { Page } from '@playwright/test';
import { demoPassword } from '../../stand-in/members.ts';
import { button, expect, quietHome, settled, test } from '../setup/fixtures.ts';

const member = '0600000002';

/**
 * The name is the middle part of the tile's test id, such as deposit or reimbursed.
 */
const tile = (page: Page, name: string) =>
  page.getByTestId(`amc_dashboard_raccourcie_${name}_docs_button`);
const status = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const cards = (page: Page) => page.getByRole('button', { name: /Dossier N°/ });

test.describe('a first visit', () => {
  test('begins with a tour, once nothing else asks for the member', async ({ page, open }) => {
    // Init scripts run before the page's own, so the introduction already counts as finished when
    // the app starts.
    await page.addInitScript(() => localStorage.setItem('FINISHED_INTRODUCTION', 'true'));
    await open();
    await button(page, 'Accéder à mon espace').click();
    await page.getByLabel('Numéro de téléphone').fill(member);
    await page.getByLabel('Mot de passe', { exact: true }).fill(demoPassword);
    await button(page, 'Me connecter').click();
    await expect(page.getByText('La connexion par biométrie est')).toBeVisible();
    // Longer than the tour takes to begin.
    await page.waitForTimeout(800);
    await button(page, 'Fermer').click();

    // Escape must not end the tour: the step stays and Suivant still leads on. Three turns reach
    // the fourth step, which has J’accède instead.
    for (const step of ['1/4', '2/4', '3/4']) {
      await expect(page.getByText(step)).toBeVisible();
      await page.keyboard.press('Escape');
      await button(page, 'Suivant').click();
    }
    // A ratio of 1 asks for the whole tile to be in view, not just an edge of it.
    await expect(tile(page, 'reimbursed')).toBeInViewport({ ratio: 1 });
    await button(page, 'J’accède').click();
    await expect(page.getByText('Pensez à préparer les documents requis')).toBeVisible();
    await button(page, 'OK').click();
    await tile(page, 'deposit').click();
    await expect(page.getByText('Déposer un dossier maladie complémentaire')).toBeVisible();

    // On the second opening the page is free of the tour, so the logout button can be pressed
    // directly.
    await open('amcHome', { member });
    await expect(page.getByText('Mes raccourcis')).toBeInViewport();
    await page.getByTestId('logout_button').click();
    await expect(page.getByText('Êtes-vous sûr de vouloir vous déconnecter?')).toBeVisible();
  });
});

test.describe('later', () => {
  test.beforeEach(async ({ page, standIn, disturb }) => {
    // Called here by hand because this hook also needs the page. Both this and the mark have to be
    // in place before a test opens the home.
    quietHome({ standIn, disturb });
    await page.addInitScript(() => localStorage.setItem('amcDashboard', 'SEEN'));
  });

  test('the tiles count the claims and open the list on them', async ({ page, open, seen }) => {
    await open('amcHome', { member });
    // A function, so that each call reads the requests made up to that moment.
    const asked = () => seen(/amc\/list/).map(({ body }) => body);
    // Each row holds the tile, the status that must be checked in the list, the list's title and
    // the filter sent. The tile inprogress, for example, checks En cours and asks for statutMobile
    // '1'.
    for (const [name, label, title, filter] of [
      ['deposited', 'Déposés', 'Dossiers Déposés', '6'],
      ['inprogress', 'En cours', 'Dossiers En cours', '1'],
      ['reimbursed', 'Traités', 'Dossiers Rémboursés', '5'],
    ] as const) {
      await expect(tile(page, name)).toContainText(/\d+ Dossiers/);
      await tile(page, name).click();
      await expect(page.getByRole('heading', { name: title })).toBeVisible();
      await expect(status(page, label)).toBeChecked();
      await expect(cards(page)).not.toHaveCount(0);
      expect(asked().at(-1)).toMatchObject({ statutMobile: filter, page: 0 });
      // Escape goes back to the tiles, where the next turn begins.
      await page.keyboard.press('Escape');
    }
    // One request for each tile: setting the status from the tile must not load the list twice.
    expect(asked()).toHaveLength(3);
  });

  test('the list pages on, is narrowed, and opens a claim', async ({ page, open, seen }) => {
    await open('amcHome', { member });
    await page.getByRole('tab', { name: 'Mes dossiers' }).click();
    await expect(cards(page)).toHaveCount(5);
    const asked = () => seen(/amc\/list/).map(({ body }) => body);
    // The request without filters: five claims from page 0, both dates null and no statutMobile at
    // all. The expected bodies below are built from it.
    const everything = { size: 5, page: 0, filterStartDate: null, filterEndDate: null };
    expect(asked()).toEqual([everything]);

    await settled(page);
    await status(page, 'Rejetés').click();
    await expect(page.getByRole('heading', { name: 'Dossiers réjetés' })).toBeVisible();
    await expect(cards(page).first()).toContainText('Rejeté');
    await settled(page);
    await status(page, 'Tous').click();
    await expect(cards(page).first()).toContainText('Déposé');

    await button(page, 'Filtrer').click();
    await page.getByRole('tab', { name: 'Bénéficiaire' }).click();
    await page.getByText('Nadia Alaoui').click();
    await expect(page.getByText('Bénéficiaire : Nadia Alaoui').first()).toBeVisible();
    // The wheel acts on what lies under the mouse, so the mouse is first moved over the list.
    await page.mouse.move(200, 500);
    // In vain until the sheet has gone.
    await expect(async () => {
      await page.mouse.wheel(0, 1000);
      expect(asked()).toHaveLength(5);
    }).toPass();
    // The five requests are the first load, Rejetés, Tous, the beneficiary and her second page,
    // which is page 1 because counting starts at 0. The first was checked above, so the comparison
    // starts with the second. Returning to Tous drops statutMobile instead of sending an empty
    // one.
    const hers = { ...everything, numeroBeneficiaire: '10021' };
    expect(asked().slice(1)).toEqual([
      { ...everything, statutMobile: '4' },
      everything,
      hers,
      { ...hers, page: 1 },
    ]);

    // From further down, other claims begin with the first one, and the filters stay at hand.
    await settled(page);
    // In vain while another page is on its way.
    await expect(async () => {
      await status(page, 'Traités').click();
      await expect(cards(page).first()).toContainText('Traité', { timeout: 1000 });
    }).toPass();
    // Choosing another status takes the list back to its top.
    await expect(cards(page).first()).toBeInViewport({ ratio: 1 });
    await button(page, 'Filtrer').click();
    await page.getByRole('tab', { name: 'Date' }).click();
    await page.getByText('Plus ancien').last().click();
    // The date is added to the status chosen before, so both must be in the last request.
    await expect
      .poll(() => asked().at(-1))
      .toMatchObject({
        filterStartDate: expect.any(String),
        statutMobile: '5',
      });

    await cards(page).first().click();
    await expect(page.getByText('Décompte de remboursement')).toBeVisible();
  });

  test('a new claim is deposited from the list', async ({ page, open }) => {
    await open('amcHome', { member });
    await page.getByRole('tab', { name: 'Mes dossiers' }).click();
    const more = button(page, "Plus d'actions");
    await more.click();
    await button(page, 'Pièces à fournir ?').click();
    await page.getByRole('tab', { name: 'Dentaire' }).click();
    // This text belongs to the Dentaire tab, and is used to tell that the sheet has opened and
    // closed.
    const text = page.getByText('par le dentiste');
    await expect(text).toBeVisible();
    await button(page, "D'accord").click();
    await expect(text).toBeHidden();

    // Closes what is still open from the menu. The list underneath must be there with its status
    // unchanged.
    await page.keyboard.press('Escape');
    await expect(status(page, 'Tous')).toBeChecked();
    await more.click();
    await button(page, 'Déposer un dossier AMC').click();
    await expect(page.getByText('Déposer un dossier maladie complémentaire')).toBeVisible();
    await page.goBack();
    await expect(more).toBeVisible();
  });

  test('a member without counters has his menu and his profile', async ({
    page,
    open,
    standIn,
    disturb,
  }) => {
    // Replaces the answer for the home with the record as the world holds it. The menu and the
    // profile must work from that alone.
    disturb({ path: 'zazidoriv/home', status: 200, body: standIn.world.members.get('1002') });
    await open('amcHome', { member });
    await button(page, 'Menu').click();
    await button(page, 'Consulter mon profil').click();
    await expect(page.getByText('Mes informations personnelles')).toBeVisible();
  });

  test('both tabs are mirrored in Arabic', async ({ page, open }) => {
    // The language is read from storage, so it has to be there before the app starts.
    await page.addInitScript(() => localStorage.setItem('language', 'ar'));
    await open('amcHome', { member });
    // The distance of a tile from the left edge, in pixels. It needs a tile that is already drawn,
    // which the check of the Arabic label ensures for the first one.
    const left = async (name: string) => (await tile(page, name).boundingBox())!.x;
    await expect(tile(page, 'deposit')).toHaveText('ملف جديد');
    // Mirrored, the tile for a new claim stands to the right of the one for deposited claims.
    expect(await left('deposit')).toBeGreaterThan(await left('deposited'));

    await page.getByRole('tab', { name: 'ملفاتي' }).click();
    const place = (name: string) => button(page, name).boundingBox();
    const more = await place('المزيد من الخيارات');
    expect(more!.x).toBeLessThan(100);
    // The button that closes the menu must lie in exactly the same box as the one that opened it.
    // The comparison is repeated until the two agree, which leaves time for the menu to open.
    await button(page, 'المزيد من الخيارات').click();
    // A second tap closes what the first one has opened.
    await expect(async () => expect(await place('إغلاق')).toEqual(more)).toPass();
  });
});
