/*
 * Exercises the lists of claims, quotes and prior approvals: paging, filters, the actions on a
 * card, failed and late answers, Arabic, and the events reported along the way. A list is reached
 * through its tab and judged by the cards on the page, often also by the bodies of the requests
 * that `seen` recorded. `disturb` and `hold` break, delay or keep back an answer, so they are
 * called before the step that sends the request. quietHome runs ahead of each test, before a
 * screen is open.
 */
import type { Page } from '@playwright/test';
import {
  button,
  expect,
  openList,
  quietHome,
  settled,
  sheetGone,
  tab,
  test,
} from '../setup/fixtures.ts';
import { logIn } from '../setup/logIn.ts';

const member = '0600000001';

const status = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
/**
 * Recognises a card by the French word in its accessible name, which is why the Arabic test below
 * needs a locator of its own.
 */
const cards = (page: Page) => page.getByRole('button', { name: /Référence/ });

/** Scrolls up a little and down to the end: what is there asks for the next page. */
async function scrollToEnd(page: Page): Promise<void> {
  // The wheel acts on whatever lies under the pointer, so it is moved over the list first.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, -300);
  await page.mouse.wheel(0, 5000);
}

test.beforeEach(quietHome);

test('claims come page by page, and a page that failed comes later', async ({
  page,
  open,
  seen,
  disturb,
}) => {
  const asked = () => seen(/declarationsParType/).map(({ body }) => body);
  await open('Home', { member });
  await tab(page, 'Remboursements').click();
  await expect(cards(page)).toHaveCount(5);
  const all = {
    numeroAdherent: '1001',
    type: 'FACTURE',
    size: 5,
    page: 0,
    filterStartDate: null,
    filterEndDate: null,
  };
  // Opening the list sends one request, for page 0 with 5 entries, and does not fetch the next
  // page in advance.
  expect(asked()).toEqual([all]);

  // Breaks off the request for the second page, once; the request after it is answered.
  disturb({ path: 'declarationsParType', cut: true, times: 1 });
  await scrollToEnd(page);
  await expect(page.getByText('A6000')).toBeVisible();
  // It is not asked for again and again behind the alert.
  await page.waitForTimeout(500);
  // Two are the first page and the one that broke off. The pause before this line gives a third
  // the time to show itself.
  expect(asked()).toHaveLength(2);
  await button(page, 'Fermer').click();
  await expect(cards(page)).toHaveCount(5);
  // One scroll may not be enough to ask for the page again, so the scrolling is repeated until a
  // third request has been recorded.
  await expect(async () => {
    await scrollToEnd(page);
    await expect.poll(() => asked().length, { timeout: 2000 }).toBeGreaterThan(2);
  }).toPass();
  await expect(cards(page)).toHaveCount(10);
  // Without the first request two are left, both for page 1: the failed page is asked for again
  // and not skipped, and 5 + 5 cards make the 10 above.
  expect(asked().slice(1)).toEqual([
    { ...all, page: 1 },
    { ...all, page: 1 },
  ]);
});

test('a quote is narrowed down to, opened, and a new one deposited', async ({
  page,
  open,
  seen,
}) => {
  // Body of the latest request. It is undefined while there is none, which the matchers below
  // would refuse.
  const filter = () => seen(/declarationsParType/).at(-1)?.body;
  await open('Home', { member });
  await openList(page, 'Devis');
  await status(page, 'Accordé').click();
  await expect(page.getByRole('heading', { name: 'DES DEVIS ACCORDÉS' })).toBeVisible();
  await expect(cards(page).first()).toContainText('Accordé');
  expect(filter()).toMatchObject({ type: 'DEVIS', statutMobile: '2' });

  await button(page, 'Filtrer par').click();
  // Nothing was accepted yesterday, so the list turns up empty and suggests another filter.
  await page.getByRole('radio', { name: 'Hier' }).click();
  await expect(page.getByText('Veuillez réessayer un autre filtre.')).toBeVisible();
  await button(page, 'Filtrer par').click();
  await page.getByRole('radio', { name: 'Toutes les périodes' }).click();
  await expect(cards(page).first()).toContainText('Accordé');
  // Taking the period away clears the start date but keeps the chosen status: the two filters do
  // not reset each other.
  expect(filter()).toMatchObject({ filterStartDate: null, statutMobile: '2' });

  await button(page, "Plus d'actions").first().click();
  await expect(button(page, 'Annuler ma prise en charge')).toBeHidden();
  await button(page, 'Voir les documents').click();
  await expect(tab(page, 'Documents')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await button(page, 'Déposer un devis').click();
  await expect(page.getByText('Demander un accord sur devis')).toBeVisible();
});

test('a prior approval is opened, completed and cancelled from its list', async ({
  page,
  open,
}) => {
  await open('Home', { member });
  await tab(page, 'Prises en charge').click();
  const waiting = cards(page).filter({ hasText: 'Complément' }).first();
  // The buttons for actions lie beside the card and not inside it, so they are looked for in the
  // element around both.
  const around = waiting.locator('..');
  await around.getByRole('button', { name: 'Ajouter les documents manquants' }).click();
  await expect(page.getByText('Document manquant(s)')).toBeVisible();
  await page.goBack();

  await around.getByRole('button', { name: "Plus d'actions" }).click();
  await button(page, 'Annuler ma prise en charge').click();
  await expect(button(page, 'Je valide l’annulation')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'DE LA PRISE EN CHARGE' })).toBeVisible();
  await settled(page);
  await page.goBack();

  await settled(page);
  // A cancelled folder still offers its documents in the menu, but no second cancellation.
  await status(page, 'Annulée').click();
  await button(page, "Plus d'actions").first().click();
  await expect(button(page, 'Voir les documents')).toBeVisible();
  await expect(button(page, 'Annuler ma prise en charge')).toBeHidden();
  await page.keyboard.press('Escape');
  await cards(page).first().click();
  await expect(page.getByRole('heading', { name: 'DE LA PRISE EN CHARGE' })).toBeVisible();
});

test('a list that did not come can be asked for again', async ({ page, open, disturb }) => {
  // The first answer is an error, which brings a message to close with OK. Behind it the list
  // offers the retry, and that request goes through.
  disturb({ path: 'pec/list', status: 400, times: 1 });
  await open('Home', { member });
  await tab(page, 'Prises en charge').click();
  await button(page, 'OK').click();
  await button(page, 'Réessayez').click();
  await expect(cards(page)).not.toHaveCount(0);
});

test('a list goes on loading while it is scrolled', async ({ page, open, hold }) => {
  await open('Home', { member });
  // Keeps the answer back until the returned function is called, so the first scrolls happen while
  // the list has nothing to show.
  const answer = hold({ path: 'declarationsParType' });
  await tab(page, 'Remboursements').click();
  await settled(page);
  await page.mouse.move(200, 500);
  const scroll = async () => {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(200);
  };
  for (let times = 0; times < 3; times += 1) await scroll();
  answer();
  // Tries follow each other without a pause, so the list hardly rests between scrolls. More than 5
  // cards means that a second page came in although the finger, so to speak, never stopped.
  await expect(async () => {
    await scroll();
    expect(await cards(page).count()).toBeGreaterThan(5);
  }).toPass({ timeout: 8000, intervals: [0] });
});

test('only the answer to the last choice is shown', async ({ page, open, disturb }) => {
  await open('Home', { member });
  await tab(page, 'Remboursements').click();
  await expect(cards(page)).toHaveCount(5);
  // Delays one answer, the one to the first choice, so the answer for Lina arrives after the one
  // for Adam.
  disturb({ path: 'declarationsParType', delay: 3000, times: 1 });
  for (const name of ['Lina Bennani', 'Adam Bennani']) {
    await button(page, 'Filtrer par').click();
    await tab(page, 'Bénéficiaire').click();
    await page.getByRole('radio', { name }).click();
    // The sheet has to be gone before the filter button under it can be pressed for the next name.
    await sheetGone(page);
  }
  await expect(page.getByText('Bénéficiaire : Adam Bennani').first()).toBeVisible();
  // Leaves the late answer time to arrive. Five cards with Adam out of five in total then prove
  // that it neither replaced the list nor added to it.
  await page.waitForTimeout(3000);
  await expect(cards(page).filter({ hasText: 'Adam' })).toHaveCount(5);
  await expect(cards(page)).toHaveCount(5);
});

test('a list in Arabic reads from the right', async ({ page, open }) => {
  await page.addInitScript(() => localStorage.setItem('language', 'ar'));
  await open('Home', { member });
  await openList(page, 'التعويضات');
  await page.getByRole('radio', { name: 'مرفوض' }).click();
  const card = page.getByRole('button', { name: /المرجع/ }).first();
  await expect(card).toContainText('مرفوض');
  const more = button(page, 'المزيد من الخيارات').first();
  // Read from the right, a card ends at its left edge, so the button for more has to begin less
  // than 20 pixels from there.
  expect((await more.boundingBox())!.x).toBeLessThan((await card.boundingBox())!.x + 20);
  await more.click();
  await button(page, 'تفاصيل الخدمة').click();
  await expect(page.getByRole('heading', { name: 'التعويض عن المرض' })).toBeVisible();
});

test.describe('the reports', () => {
  test.use({ build: 'production' });

  test('say which lists, statuses and folders are opened', async ({ page, open, seen }) => {
    await logIn(page, open, member);
    await openList(page, 'Remboursements');
    await status(page, 'Traité').click();
    await tab(page, 'Devis').click();
    // Accordé is pressed twice and is expected twice among the events, while Tous, like Traité
    // before it, leaves no event. Waiting for cards first makes sure that each press meets a
    // loaded list.
    for (const name of ['Accordé', 'Accordé', 'Tous']) {
      await expect(cards(page)).not.toHaveCount(0);
      await settled(page);
      await status(page, name).click();
    }
    await tab(page, 'Prises en charge').click();
    await button(page, "Plus d'actions").first().click();
    await button(page, 'Détails de la prestation').click();
    await page.goBack();
    await cards(page).first().click();
    await expect(page.getByRole('heading', { name: 'DE LA PRISE EN CHARGE' })).toBeVisible();
    await page.goBack();
    await button(page, 'Nouvelle prise en charge').click();
    const events = () => {
      const names = seen(/device\/events/).map(({ body }) => (body as { name: string }).name);
      // Drops what was reported before the first list opened, such as the events of logging in. As
      // long as that name is missing, indexOf gives -1 and the slice holds just the last event, so
      // the poll goes on.
      return names.slice(names.indexOf('mes_dossiers_rembrsmt'));
    };
    await expect
      .poll(events)
      .toEqual([
        'mes_dossiers_rembrsmt',
        'mes_demandes_accord',
        'list_devis_accord',
        'list_devis_accord',
        'mes_prises_en_charge',
        'detail_prestation',
        'detail_prise_en_charge',
        'creation_prise_en_charge',
      ]);
  });
});
