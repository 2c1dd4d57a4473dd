import type { Page } from '@playwright/test';
import { demoPassword } from '../../stand-in/members.ts';
import type { World } from '../../stand-in/world.ts';
import { declineSensor } from '../setup/declineSensor.ts';
import { button, expect, phoneOf, tab, test } from '../setup/fixtures.ts';

const member = '0600000001';

/**
 * Retries until the tab says it is selected, so it also serves as the wait between a press and the
 * step after it.
 */
const expectTab = (page: Page, name: string) =>
  expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
const bell = (page: Page) => page.getByTestId('notification_button');

// The survey of the dashboard would come in between.
test.beforeEach(({ disturb }) => disturb({ path: 'nps/eligibility', status: 500 }));

test.describe('the tabs', () => {
  test('lead to the lists, and back', async ({ page, open }) => {
    await open('Home', { member });
    await expectTab(page, 'Accueil');
    for (const name of ['Remboursements', 'Devis', 'Prises en charge']) {
      await tab(page, name).click();
      await expectTab(page, name);
      await expect(page.getByText('Filtrer par')).toBeVisible();
      // A string given to toHaveText has to match the whole text: with Devis open the tab list
      // reads "Devis" alone, so the other tabs show no names.
      await expect(page.getByRole('tablist')).toHaveText(name);
      // Escape leads from a list back to Accueil, which gives the next round the same starting
      // point.
      await page.keyboard.press('Escape');
      await expectTab(page, 'Accueil');
    }
  });

  test('stand in their order from the right in Arabic', async ({ page, open }) => {
    // An init script runs before the page's own scripts, so the language is already stored when
    // the app starts.
    await page.addInitScript(() => localStorage.setItem('language', 'ar'));
    await open('Home', { member });
    const tabs = page.getByRole('tab');
    const line = page.getByRole('tablist').locator('> :last-child');
    for (const position of [3, 1, 0]) {
      await tabs.nth(position).click();
      // The line may still be moving after the press, so the boxes are measured anew until they
      // agree. A box that is still null throws here, which counts as one more failed try.
      await expect(async () => {
        const [over, below] = [await line.boundingBox(), await tabs.nth(position).boundingBox()];
        const middle = below!.x + below!.width / 2;
        // Four tabs share a width of 390. Counted from the right, the tab at position 3 must have
        // its middle left of 390 * (1 - 3/4) = 97.5, where a row laid out from the left would put
        // it near 341.
        expect(middle).toBeLessThan(390 * (1 - position / 4));
        expect(over!.x).toBeLessThan(middle);
        expect(over!.x + over!.width).toBeGreaterThan(middle);
      }).toPass();
    }
  });

  test('are opened by the counters of folders in progress', async ({ page, open, seen }) => {
    await open('Home', { member });
    await page.getByRole('button', { name: /^\d+.*devis/i }).click();
    await expectTab(page, 'Devis');
    const asked = () => seen(/declarationsParType/).map(({ body }) => body);
    // The array has to hold exactly one request, so the counter opens the list already filtered
    // instead of loading it once without the filter and once with it.
    await expect.poll(asked).toMatchObject([{ type: 'DEVIS', statutMobile: '1' }]);

    // This member has no quote in progress: the name of the counter begins with "aucun" instead of
    // a number, and pressing it brings up an explanation while Accueil stays selected.
    await open('Home', { member: '0600000006' });
    await page.getByRole('button', { name: /^aucun.*devis/i }).click();
    await expect(page.getByText('Toutes vos demandes de devis soumises')).toBeVisible();
    await button(page, 'OK').click();
    await expectTab(page, 'Accueil');
  });

  test('stand under maintenance until it ends', async ({ page, open, standIn }) => {
    const attributes = {
      moduleName: 'Mes remboursements',
      maintenanceMode: true,
      endTimer: new Date(Date.now() + 3_600_000).toISOString(),
      countDown: true,
    };
    standIn.world.publications.replace({ moduleMaintenances: [{ id: 1, attributes }] });
    // From here on the test controls the timers of the page, which lets the countdown of an hour
    // be skipped further down.
    await page.clock.install();
    await open(undefined, { member });
    await tab(page, 'Remboursements').click();
    await expect(page.getByText('est en cours de Maintenance')).toBeVisible();
    await button(page, 'OK').click();
    await expectTab(page, 'Accueil');

    await tab(page, 'Remboursements').click();
    await expect(page.getByText('temps restant')).toBeVisible();
    // endTimer was worked out before the clock was installed, so one hour forward from here lies
    // past it. The list then has to appear without another press on the tab.
    await page.clock.fastForward('01:00:00');
    await expect(page.getByText('Filtrer par')).toBeVisible();
  });
});

test.describe('notifications', () => {
  // Gives back a function, so that expect.poll reads the badge anew on every try instead of
  // comparing one early value.
  const badge = (world: World) => () => world.device.push.badge;

  test('are seen once the member has opened them', async ({ page, open, standIn, seen }) => {
    await open('Home', { member });
    await expect.poll(badge(standIn.world)).toBe(2);
    await expect(bell(page)).toContainText('2');
    await bell(page).click();
    const message = 'Votre déclaration de maladie a bien été reçue. Suivez son traitement ici.';
    standIn.world.device.push.send({ data: { title: 'Lumo', message } });
    await expect(page.getByRole('alert')).toBeVisible();
    await page.getByText('Dossier reçu').click();
    // The phone has no reason to show it any longer.
    await expect(page.getByRole('alert')).toBeHidden({ timeout: 3000 });
    await expect(page.getByText('REMBOURSEMENT MALADIE')).toBeVisible();
    // Two were unseen and one has been opened, which leaves 1. The message pushed in between does
    // not stay in the count.
    await expect.poll(badge(standIn.world)).toBe(1);
    expect(seen(/update\/status/)).toHaveLength(1);

    await page.keyboard.press('Escape');
    await expect(bell(page)).toContainText('1');
  });

  test('that did not come can be asked for again', async ({ page, open, disturb }) => {
    // Just the first request fails, so the one sent by the retry button gets its answer.
    disturb({ path: 'zazidoriv/notifications', status: 500, times: 1 });
    await open('Home', { member });
    await bell(page).click();
    await button(page, 'Réessayez').click();
    await expect(page.getByText('Dossier reçu')).toBeVisible();
  });

  test('come by push while the app is in front', async ({ page, open, standIn, disturb }) => {
    const { push } = standIn.world.device;
    await open('Home', { member });
    await expect.poll(badge(standIn.world)).toBe(2);
    // The list stays as it was when it can't be refreshed.
    disturb({ path: 'zazidoriv/notifications', status: 500 });
    push.send({ data: { title: '', message: 'Votre devis' }, notification: { title: 'Accordé' } });
    // The title in `data` is empty, so the one of `notification` is shown, while the text comes
    // from `data`. The two run together because toHaveText joins the texts of the alert.
    await expect(page.getByRole('alert')).toHaveText('AccordéVotre devis');
    // The push itself raises the badge, 2 + 1 = 3, while the bell goes on counting the list it
    // already had, which still holds 2.
    await expect.poll(badge(standIn.world)).toBe(3);
    await expect(bell(page)).toContainText('2');
  });

  test('that start the app open what they are about, once', async ({ page, open, standIn }) => {
    const { device, members, notifications } = standIn.world;
    await open('Home', { member });
    await phoneOf(page, member);
    const notification = notifications
      .of(members.get('1001')!)
      .find(({ data }) => data?.folderType === 'FACTURE_REMBOURSEMENT')!;
    const { uuid, data } = notification;
    // Sent before the app is opened again, so that the next start finds the message waiting and
    // goes to the folder instead of staying on Home.
    device.push.send({ data: { ...data, uuid }, opensApp: true });
    await open('Home', { member });
    await expect(page.getByText('REMBOURSEMENT MALADIE')).toBeVisible();
    await expect.poll(() => notification.status).toBe('SEEN');

    // Another start without a new message must stay on Accueil: the earlier one has been used up.
    await open('Home', { member });
    await expectTab(page, 'Accueil');
    await expect(page.getByText('REMBOURSEMENT MALADIE')).toBeHidden();
  });
});

test.describe('a member who comes home', () => {
  const offer = (page: Page) =>
    page.getByText('La connexion par biométrie est désormais disponible');
  const campaign = (page: Page) => page.getByRole('heading', { name: /^Vos réponses en/ });

  // Logs in through the form instead of handing `open` a member, and stops where biometric login
  // is offered. The campaign is made active before the app opens, and the introduction is marked
  // as finished so that the start leads straight to the way in.
  test.beforeEach(async ({ page, open, standIn }) => {
    standIn.world.publications.lists.campaigns[0]!.attributes.campaignActive = true;
    await page.addInitScript(() => localStorage.setItem('FINISHED_INTRODUCTION', 'true'));
    await open();
    await page.getByText('Accéder à mon espace').click();
    await page.getByLabel('Numéro de téléphone').fill(member);
    await page.getByLabel('Mot de passe', { exact: true }).fill(demoPassword);
    await page.getByRole('button', { name: 'Me connecter' }).click();
    await expect(offer(page)).toBeVisible();
  });

  test('turns biometric login on before he sees the campaign', async ({ page, standIn }) => {
    // A sensor that was declined changes nothing: the offer stays and the campaign keeps waiting
    // behind it. The second press on the same button then succeeds.
    await declineSensor(button(page, 'Activer'), standIn.world);
    await expect(offer(page)).toBeVisible();
    await expect(campaign(page)).toBeHidden();

    await button(page, 'Activer').click();
    await expect(page.getByText('Activation réussie')).toBeVisible();
    await button(page, 'OK').click();
    await expect(campaign(page)).toBeVisible();
  });

  test('can decline for good', async ({ page, open }) => {
    // The box has to be ticked before closing; the start further down then shows that the offer
    // does not come back.
    await page.getByRole('checkbox').click();
    await button(page, 'Fermer').click();
    await expect(campaign(page)).toBeVisible();
    await open();
    // The app begins with its picture.
    await expect(campaign(page)).toBeVisible({ timeout: 15_000 });
    // Checked after the campaign has appeared, because toBeHidden also passes on a page that has
    // not drawn anything yet.
    await expect(offer(page)).toBeHidden();
  });
});

test('members with a complementary contract have a home of their own', async ({ page, open }) => {
  await page.addInitScript(() => localStorage.setItem('amcDashboard', 'SEEN'));
  await open('amcHome', { member: '0600000002' });
  await expectTab(page, 'Accueil');
  // Both names stand in the tab list at once here, run together without a space, whereas an open
  // list of the other home is named alone.
  await expect(page.getByRole('tablist')).toHaveText('AccueilMes dossiers');
  await tab(page, 'Mes dossiers').click();
  await expectTab(page, 'Mes dossiers');
  await page.keyboard.press('Escape');
  await expectTab(page, 'Accueil');
});

for (const [screen, login, registrations] of [
  ['Home', member, 0],
  ['amcHome', '0600000002', 1],
] as const) {
  test(`${screen} registers a phone without permission ${registrations} times`, async ({
    open,
    standIn,
    seen,
  }) => {
    const { push } = standIn.world.device;
    push.isPermitted = false;
    await open(screen, { member: login });
    // The badge is set even without permission. Waiting for it first gives the count below its
    // meaning, since an expected length of 0 would pass at once on a page that is still loading.
    await expect.poll(() => push.badge).toBe(2);
    await expect.poll(() => seen(/zazidoriv\/devices/)).toHaveLength(registrations);
  });
}
