/*
 * Exercises the member's dashboard: shortcuts, counters and deposited folders, the menu, the
 * certificate, logging out, the emergency contact and the survey. The answer to zazidoriv/home
 * feeds much of it, and several tests replace, fail or hold that answer before the page asks for
 * it. Since the dashboard is made anew when the member leaves and returns, comeBack is the usual
 * way to have it load again. The survey is kept away for the whole file by a failing eligibility
 * request, which the last group takes back.
 */
import type { Page } from '@playwright/test';
import type { PdhDashboard } from '../../src/core/server/records/member.ts';
import type { World } from '../../stand-in/world.ts';
import { button, expect, phoneOf, popUp, tab, test } from '../setup/fixtures.ts';

const member = '0600000001';

/** Leaves the dashboard and comes back: it is a new one then. */
async function comeBack(page: Page) {
  // Each tab is waited for by a text of its own. Without the first wait, the second click could
  // come before the dashboard has been left.
  await tab(page, 'Remboursements').click();
  await expect(page.getByText('Filtrer par')).toBeVisible();
  await tab(page, 'Accueil').click();
  await expect(page.getByText('Mes raccourcis')).toBeVisible();
}

const openMenu = (page: Page) => button(page, 'Menu').click();

/**
 * The function runs in the browser and can't see the test's variables, so the key is handed over
 * as an argument. The result is null when nothing is stored.
 */
const stored = (page: Page, key: string) =>
  page.evaluate((name) => localStorage.getItem(name), key);

/** What the servers say of the member, with another dashboard. */
const recordWith = (world: World, pdhDashboard: Partial<PdhDashboard>) => ({
  path: 'zazidoriv/home',
  status: 200,
  body: { ...world.members.get('1001'), pdhDashboard },
});

// The survey would come in between.
test.beforeEach(({ disturb }) => disturb({ path: 'nps/eligibility', status: 500 }));

test('the shortcuts open their services', async ({ page, open, context }) => {
  // Granted and set before the page opens, so that the services that use a position find one
  // without a question from the browser.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 33.5731, longitude: -7.5898 });
  await page.addInitScript(() => {
    localStorage.setItem('showBloodCenters', 'true');
    for (const tour of ['pharmacy', 'approovedEstablishments']) localStorage.setItem(tour, 'SEEN');
  });
  await open('Home', { member });
  // Each row pairs a shortcut with the heading of the page it opens. Waiting for the heading to go
  // after goBack keeps the next click from landing on the page being left.
  for (const [shortcut, title] of [
    ['Don du sang', 'Don du sang'],
    ['Pharmacies de garde', 'Pharmacies de garde'],
    ['Centres de soins agréés', 'Trouver un centre conventionné'],
    ['Lumo S.O.S', 'Vous êtes en urgence médicale ?'],
    ['Rendez-vous médical en ligne', 'Trouver un médecin'],
    ['Foire aux questions', 'Foire aux questions'],
    ['Bonjour Salma Bennani', 'Mes informations personnelles'],
    ['Nouvelle prise en charge', 'Vos bénéficiaires'],
  ] as const) {
    const heading = page.getByRole('heading', { name: title, exact: true });
    await page.getByRole('button', { name: shortcut }).click();
    await expect(heading).toBeVisible();
    await page.goBack();
    await expect(heading).toBeHidden();
  }
  await page.getByRole('button', { name: 'Déposer un devis' }).click();
  await expect(page.getByRole('heading', { name: 'Important à savoir !' })).toBeVisible();
});

test('counters and deposited folders are those of the member', async ({
  page,
  open,
  disturb,
  standIn,
}) => {
  // Thirty folders, numbered from 701 at index 0 to 730 at index 29.
  const files = Array.from({ length: 30 }, (_, index) => ({
    fees: 250,
    receptionDate: '02/03/2026',
    adherentName: 'Salma Bennani',
    declarationNumber: `${701 + index}`,
  }));
  // recordWith replaces the whole pdhDashboard and merges nothing, so the counters are passed
  // along with the folders both times. The three values cover none, one and several, each with its
  // own wording.
  const counters = { pecCount: 0, factureCount: 1, devisCount: 5 };
  disturb(recordWith(standIn.world, { ...counters, notQualifiedFiles: files }));
  await open('Home', { member });
  for (const name of ['Aucune Prise en charge', '1 Déclaration En cours', '5 Devis En cours']) {
    await expect(button(page, name)).toBeVisible();
  }
  await expect(page.getByText('Mes dossiers déposés (30)')).toBeVisible();

  const dot = (index: number) => page.getByTestId(`slider_dots_${index}`);
  // The colour of the dot for the folder in view, which is the only sign of the position used
  // here.
  const dark = 'rgb(74, 74, 74)';
  await expect(dot(0)).toHaveCSS('background-color', dark);
  // The wheel moves what is under the mouse, so the mouse has to rest on the slider first.
  await page.getByText('701').hover();
  await page.mouse.wheel(370, 0);
  await expect(dot(1)).toHaveCSS('background-color', dark);
  // Far more than the remaining folders need: at 370 pixels for each step, thirty take about
  // 11,100. The slider must stop at the last one, index 29.
  await page.mouse.wheel(20_000, 0);
  await expect(dot(29)).toHaveCSS('background-color', dark);
  await expect(dot(0)).not.toHaveCSS('background-color', dark);

  // Null instead of a list must read as no folders, with no dots left. The new answer shows once
  // comeBack has made a new dashboard.
  disturb(recordWith(standIn.world, { ...counters, notQualifiedFiles: null }));
  await comeBack(page);
  await expect(page.getByText('Aucun dossier enregistré')).toBeVisible();
  await expect(dot(0)).toBeHidden();
});

test('what the phone knows stays when the servers fail', async ({ page, open, disturb }) => {
  await open('Home', { member });
  await expect(page.getByText('Bonjour Salma Bennani')).toBeVisible();
  // The first visit has left the member's record on the phone. From here on the servers fail, so
  // the greeting after the message is closed has to come from there.
  disturb({ path: 'zazidoriv/home', status: 500 });
  await open('Home');
  await button(page, 'Réessayer plus tard').click();
  await expect(page.getByText('Bonjour Salma Bennani')).toBeVisible();
});

test.describe('the menu', () => {
  test('leads to the lists, to the profile and to the call centre', async ({ page, open }) => {
    // Marks the hint on the profile as seen, so that it does not cover the menu.
    await page.addInitScript(() => localStorage.setItem('sideMenu', 'SEEN'));
    await open('Home', { member });
    await openMenu(page);
    await button(page, "Mes demandes d'accord").click();
    await expect(tab(page, 'Devis')).toHaveAttribute('aria-selected', 'true');
    await tab(page, 'Accueil').click();

    await openMenu(page);
    await button(page, 'Consulter mon profil').click();
    await expect(page.getByText('Mes informations personnelles')).toBeVisible();
    await page.goBack();
    // The profile must be gone before the menu is opened again, or the click could fall on the
    // wrong page.
    await expect(page.getByText('Mes informations personnelles')).toBeHidden();

    await openMenu(page);
    await button(page, 'Contactez-nous').click();
    await expect(page.getByText('Appel Direct')).toBeVisible();
  });

  test('points at the profile once', async ({ page, open }) => {
    const hint = page.getByText('Consulter mon profil');
    await open('Home', { member });
    await openMenu(page);
    await expect(hint).toBeVisible();
    // A tap beside the hint closes the hint; Escape then closes the menu.
    await page.mouse.click(100, 700);
    await expect(hint).toBeHidden();
    await page.keyboard.press('Escape');
    // The mark may be written some time after the hint has gone. The second opening waits for it,
    // because the hint would be free to return before that.
    await expect.poll(() => stored(page, 'sideMenu'), { timeout: 8000 }).toBe('SEEN');

    await openMenu(page);
    // A hint that has not come yet also passes as hidden, so it is given a second to appear before
    // the check.
    await page.waitForTimeout(1000);
    await expect(hint).toBeHidden();
  });
});

test.describe('the certificate', () => {
  test.beforeEach(({ page }) => page.addInitScript(() => localStorage.setItem('sideMenu', 'SEEN')));

  test('opens when it has come', async ({ page, open, seen }) => {
    await open('Home', { member: '0600000005' });
    // Started before the click, so that the window can't open unnoticed. The double click must
    // lead to one request.
    const opening = page.waitForEvent('popup');
    await button(page, 'Télécharger').dblclick();
    await opening;
    expect(seen(/certif-affiliation/)).toHaveLength(1);
  });

  test('is missed with a word, and a failure is told as usual', async ({ page, open, disturb }) => {
    // There is none while the cover is suspended.
    await open('Home', { member: '0600000006' });
    const download = async () => {
      await openMenu(page);
      await button(page, 'Télécharger').click();
    };
    await download();
    await expect(page.getByText("Votre certificat n'a pas encore été généré")).toBeVisible();
    await button(page, 'OK').click();

    // A plain 404 must give the general error, not the message that the certificate has not been
    // generated yet.
    disturb({ path: 'certif-affiliation', status: 404 });
    await download();
    await expect(page.getByText('Une erreur est survenue')).toBeVisible();
  });

  test('is waited for only as long as the member likes', async ({ page, open, disturb }) => {
    await open('Home', { member: '0600000005' });
    // The answer is a minute away, so Annuler is pressed while the request is still waiting. The
    // menu must then open with no pop-up left over.
    disturb({ path: 'certif-affiliation', delay: 60_000 });
    await button(page, 'Télécharger').click();
    await button(page, 'Annuler').click();
    await openMenu(page);
    await expect(popUp(page)).toBeHidden();
  });
});

test('a member logs out once he has confirmed, and leaves nothing', async ({
  page,
  open,
  hold,
}) => {
  await open('Home', { member });
  await expect(page.getByText('Bonjour Salma Bennani')).toBeVisible();
  // The dashboard's next request stays open until answer() is called, so it is still on its way
  // when the member logs out.
  const answer = hold({ path: 'zazidoriv/home' });
  await comeBack(page);
  await button(page, 'Se déconnecter').click();
  await button(page, 'Non').click();
  await expect(page.getByText('Bonjour Salma Bennani')).toBeVisible();

  // Listens before the answer is let go, so that it can't be missed. Once logged out, the member
  // must not be written back to the phone by this late answer: USER_INFO stays null.
  const late = page.waitForResponse(/zazidoriv\/home/);
  await button(page, 'Se déconnecter').click();
  await button(page, 'Oui').click();
  await expect(page.getByText('Accéder à mon espace')).toBeVisible();
  answer();
  await late;
  expect(await stored(page, 'USER_INFO')).toBeNull();
});

test.describe('the emergency contact', () => {
  const invitation = (page: Page) => button(page, 'Mettre à jour');
  const address = (page: Page) => page.getByLabel('Ajoutez votre adresse domicile');

  test('can be put off for good', async ({ page, open }) => {
    await open('Home', { member });
    await button(page, 'Plus tard').click();
    await expect(invitation(page)).toBeHidden();
    await comeBack(page);
    // The greeting shows that the new dashboard is drawn. Without this wait, the invitation would
    // pass as hidden on a page that is still empty.
    await expect(page.getByText('Bonjour Salma Bennani')).toBeVisible();
    await expect(invitation(page)).toBeHidden();
  });

  test('is asked for no more once it is known', async ({ page, open }) => {
    await open('Home', { member });
    await invitation(page).click();
    await address(page).fill('12, rue des Orangers, Rabat');
    await button(page, 'Sauvegarder sur mon profil').click();
    await expect(invitation(page)).toBeHidden();
    await button(page, 'Voir mon profil').click();
    await expect(page.getByText('Mes informations personnelles')).toBeVisible();
  });

  test('is asked for by a notification', async ({ page, open, standIn }) => {
    const { push } = standIn.world.device;
    await open('Home', { member });
    await phoneOf(page, member);
    // The notification is sent between two openings of Home. On the second one the address field
    // is there without a press on Mettre à jour.
    push.send({ data: { folderType: 'LUMO_SOS' }, opensApp: true });
    await open('Home', { member });
    await expect(address(page)).toBeVisible();
  });
});

test.describe('how a member likes the app', () => {
  const question = (page: Page) => page.getByText('Votre avis nous intéresse');
  // How often the member has put the question off, as kept on the phone for member 1001. With
  // nothing stored the result is undefined, not 0.
  const refusals = async (page: Page) =>
    JSON.parse((await stored(page, 'canceledNps_1001')) ?? '{}').count;

  test.beforeEach(async ({ page, open, standIn }) => {
    // The hook at the top of the file runs first and makes eligibility fail. That has to be undone
    // before Home is opened, or the question would not come at all.
    standIn.world.disturbances.clear();
    // Waiting for the answer makes the next check count: the question stays away on the first
    // visit although eligibility has been answered, and comes on the second.
    const eligibility = page.waitForResponse(/nps\/eligibility/);
    await open('Home', { member });
    await eligibility;
    await expect(question(page)).toBeHidden();
    await comeBack(page);
    await expect(question(page)).toBeVisible();
  });

  test('is asked on a later visit, and answered once', async ({ page, seen }) => {
    // The choice can be changed, and the last one is sent: 9, not 3.
    await page.getByRole('radio', { name: '3 / 10' }).click();
    await page.getByRole('radio', { name: '9 / 10' }).click();
    await button(page, 'Envoyer').dblclick();
    await expect(page.getByText('Merci pour')).toBeVisible();
    const ratings = () => seen(/nps\/rate/).map(({ body }) => body);
    // The lists must have the same length, so this also shows that the double click sent one
    // rating.
    await expect.poll(ratings).toMatchObject([{ rating: 9, message: null }]);

    // Its own end finds the thanks closed, and counts nothing.
    await page.mouse.click(195, 100);
    await expect(page.getByText('Merci pour')).toBeHidden();
    await page.waitForTimeout(500);
    // The thanks would close by themselves later on. The count is read before and after four more
    // seconds, and must be the same, so that thanks already closed are not taken for a refusal.
    const counted = await refusals(page);
    await page.waitForTimeout(4000);
    expect(await refusals(page)).toBe(counted);
    await comeBack(page);
    // Gives the question time to appear, since it would otherwise pass as hidden too early.
    await page.waitForTimeout(500);
    await expect(question(page)).toBeHidden();
  });

  test('is his own business', async ({ page, seen }) => {
    await button(page, 'Pas maintenant').click();
    await expect(question(page)).toBeHidden();
    // The refusal is stored shortly after the click, hence the poll. It is counted on the phone,
    // and no rating goes to the servers.
    await expect.poll(() => refusals(page)).toBe(1);
    expect(seen(/nps\/rate/)).toEqual([]);
  });
});
