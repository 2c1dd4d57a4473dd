/*
 * Follows the start of the app from the splash to the first screen that it allows: the
 * introduction, home, the welcome view, or a notice that blocks the way. Each test first shapes
 * the server or the stored session, then opens the app and lets its time run with `wait`, as the
 * clock is installed before each test. Where a notice must hold, Escape and another thirty seconds
 * of app time are tried against it.
 */
import type { Locator, Page } from '@playwright/test';
import type { AppMaintenanceEntry } from '../../src/core/server/records/content.ts';
import { expect, test } from '../setup/fixtures.ts';

test.use({ build: 'production' });

test.beforeEach(({ page }) => page.clock.install());

/** Lets the app's time run ahead until something shows. */
const wait = (page: Page, shown: Locator) =>
  expect(async () => {
    // Each try moves the app's clock by one second but takes only a fraction of that in real time.
    // A wait of ten seconds in the app is thus over after about ten short tries.
    await page.clock.runFor(1000);
    await expect(shown).toBeVisible({ timeout: 100 });
  }).toPass({ intervals: [50] });

const firstScreen = (page: Page) => page.getByText('Passer l’intro');

test.describe('the remote configuration', () => {
  test('lets the current version pass, with its features', async ({ page, open, seen }) => {
    await open();
    await expect(page.getByText('Version 1.0.0')).toBeVisible();
    await wait(page, firstScreen(page));
    const stored = ['showBloodCenters', 'showOfflinePec'];
    // Both features have to be stored as the text `true`, since localStorage keeps only strings.
    expect(await page.evaluate((keys) => keys.map((key) => localStorage[key]), stored)).toEqual([
      'true',
      'true',
    ]);
    expect(seen(/monitoring\/start/)[0]?.body).toMatchObject({ applicationId: 'stand-in' });
  });

  test('closes the app for maintenance', async ({ page, open, standIn }) => {
    standIn.world.device.configure({ android_maintenance: 'true', show_blood_centers: null });
    await open();
    await wait(page, page.getByText('en cours de maintenance'));
    // Neither Escape nor waiting may get past the notice; its own button closes the app.
    await page.keyboard.press('Escape');
    await page.clock.runFor(30_000);
    await expect(firstScreen(page)).toBeHidden();
    await page.getByText('Fermer').click();
    await expect(page.getByText('L’application est fermée.')).toBeVisible();
  });

  test('offers another version', async ({ page, open, standIn }) => {
    // `1.0` counts as another version than the app's `1.0.0`, although it is not a higher one. As
    // no update is required here, the notice can be ignored.
    standIn.world.device.configure({ android_current_version: '1.0' });
    await open();
    await wait(page, page.getByText('Nouvelle version disponible'));
    await page.getByText('Ignorer').click();
    await wait(page, firstScreen(page));
    await expect(page.getByText('Nouvelle version disponible')).toBeHidden();
  });

  test('insists on a required version', async ({ page, context, open, standIn }) => {
    // The store opens in a new page, which a route on `page` would not cover, so the route is set
    // on the context. It also keeps the test off the network.
    await context.route('https://play.google.com/**', (route) => route.fulfill({ body: 'store' }));
    standIn.world.device.configure({
      android_current_version: '2.0.0',
      android_update_required: 'true',
    });
    await open();
    await wait(page, page.getByText('Nouvelle version disponible'));
    await expect(page.getByText('Ignorer')).toBeHidden();
    // The wait for the popup starts before the click, since an event that comes earlier would be
    // missed.
    const store = page.waitForEvent('popup');
    const update = page.getByRole('button', { name: 'Mettre à jour' });
    await update.click();
    await expect((await store).getByText('store')).toBeVisible();
    await page.keyboard.press('Escape');
    await page.clock.runFor(30_000);
    await expect(update).toBeVisible();
    await expect(firstScreen(page)).toBeHidden();
  });
});

test.describe('servers that fail', () => {
  // The three ways to fail are an error status, a broken connection, and a successful answer whose
  // body is plain text instead of the expected data. Each must still end at the first screen.
  const failures = {
    'refuse everything': { path: '.', status: 500 },
    'are out of reach': { path: '.', cut: true },
    'answer nonsense': { path: 'app-maintenances', status: 200, body: 'bonjour' },
  };
  for (const [name, failure] of Object.entries(failures)) {
    test(`and ${name} keep nobody out`, async ({ page, open, disturb }) => {
      disturb(failure);
      await open();
      await wait(page, firstScreen(page));
    });
  }

  for (const call of ['remote-config', 'app-maintenances']) {
    test(`and never answer (${call}) keep nobody out for long`, async ({ page, open }) => {
      const now = () => page.evaluate(() => Date.now());
      // A handler that neither answers nor aborts leaves the request open for good, so only the
      // app's own time limit can end the wait.
      await page.route(`**/${call}`, () => undefined);
      await open();
      const start = await now();
      await wait(page, firstScreen(page));
      // Both moments come from the page's clock, which `wait` pushes ahead. The limit is therefore
      // 25 seconds as the app counts them, not as the test runs.
      expect((await now()) - start).toBeLessThan(25_000);
    });
  }
});

test.describe('a maintenance of the content server', () => {
  // The given attributes are spread last and so replace the defaults. Without an `endTimer` it
  // stays null, which is the case of an end that nobody knows.
  const maintenance = (attributes: Partial<AppMaintenanceEntry['attributes']>) => ({
    appMaintenances: [
      {
        id: 1,
        attributes: {
          appName: 'ZaziDoriv',
          maintenanceGlobale: true,
          endTimer: null,
          countDown: true,
          ...attributes,
        },
      },
    ],
  });

  test('counts down to its end, then the start goes on', async ({ page, open, standIn }) => {
    // The end lies one hour ahead, so the countdown has just dropped below it and reads 0h 59m.
    // Jumping ahead by the same hour then passes the end.
    const endTimer = new Date(Date.now() + 3_600_000).toISOString();
    standIn.world.publications.replace(maintenance({ endTimer }));
    await open();
    await wait(page, page.getByText(/0h 59m \d\ds/));
    await page.clock.fastForward(3_600_000);
    await wait(page, firstScreen(page));
  });

  test('without a known end leaves only the way out', async ({ page, open, standIn }) => {
    standIn.world.publications.replace(maintenance({}));
    await open();
    await wait(page, page.getByText('est en cours de Maintenance'));
    await page.clock.runFor(30_000);
    await expect(page.getByText('temps restant')).toBeHidden();
    await page.getByText('OK').click();
    await expect(page.getByText('L’application est fermée.')).toBeVisible();
    // Opening the app again repeats the whole check, so the maintenance that still stands has to
    // stop it once more.
    await page.getByText('Rouvrir l’application').click();
    await wait(page, page.getByText('est en cours de Maintenance'));
  });
});

test.describe('a member who comes back', () => {
  test.use({ build: 'development' });

  // Logs the member in from the showcase, so that a stored session exists before the real start.
  // The clock is already installed by then, because the outer `beforeEach` runs first.
  test.beforeEach(async ({ page, showcase }) => {
    await showcase('errors');
    await page.getByRole('button', { name: 'Connecter 0600000002' }).click();
    await expect(page.getByText('connecté')).toBeVisible();
  });

  test('goes straight home', async ({ page, open }) => {
    await open();
    await wait(page, page.getByText('Mes dossiers'));
  });

  test('logs in again when the session has expired', async ({ page, open, seen }) => {
    // Moves the clock on by 24 hours before the app opens, so the start finds an expired session.
    // It must also end that session on the server, with a single request.
    await page.clock.setSystemTime(Date.now() + 86_400_000);
    await open();
    await wait(page, page.getByText('Accéder à mon espace'));
    await expect.poll(() => seen(/openid-connect\/logout/)).toHaveLength(1);
  });
});
