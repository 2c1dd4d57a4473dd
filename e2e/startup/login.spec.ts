import type { Page } from '@playwright/test';
import { demoPassword } from '../../stand-in/members.ts';
import { declineSensor } from '../setup/declineSensor.ts';
import { button, expect, home, test } from '../setup/fixtures.ts';

const phoneField = (page: Page) => page.getByLabel('Numéro de téléphone');
const passwordField = (page: Page) => page.getByLabel('Mot de passe', { exact: true });
const connect = (page: Page) => page.getByRole('button', { name: 'Me connecter' });
/** The name of the current tab. */
const amcHome = (page: Page) => page.getByTestId('amc_home_dashboard_text');
const badge = (page: Page) => page.getByText('Identifiant ou mot de passe incorrects !');

/**
 * Fills both fields but sends nothing, so that a test can arrange the server's answer or measure
 * the button before it connects.
 */
async function fillIn(page: Page, phone: string, password = demoPassword) {
  await phoneField(page).fill(phone);
  await passwordField(page).fill(password);
}

/** Ends the session that the phone has stored, as half an hour would. */
const letSessionExpire = (page: Page) => page.clock.setFixedTime(new Date(Date.now() + 3_600_000));

// With `data: true` the form shows at once. Without it, `Login` begins at the welcome view, as the
// tests on forgetting a member and on the keyboard rely on.
test.beforeEach(({ open }) => open('Login', { data: true }));

test.describe('each login takes its own road', () => {
  const roads = {
    'a health contract': ['0600000001', home],
    'a complementary contract': ['0600000002', amcHome],
    'a contract that is suspended': ['0600000006', home],
    'a temporary password': [
      '0600000008',
      (page: Page) => page.getByRole('heading', { name: 'mot de passe temporaire' }),
    ],
  } as const;
  // Each row becomes a test of its own. The expected screen is given as a function, because its
  // locator can be built only once the test has its page.
  for (const [name, [phone, screen]] of Object.entries(roads)) {
    test(name, async ({ page }) => {
      await fillIn(page, phone);
      await connect(page).click();
      await expect(screen(page)).toBeVisible();
      // Gathers the places where a page could leave the password behind: the address, the history
      // entry and both storages. It is read after the next screen shows, when the login has
      // finished writing.
      const traces = await page.evaluate(() =>
        JSON.stringify([location.href, history.state, localStorage, sessionStorage]),
      );
      expect(traces).not.toContain(demoPassword);
    });
  }

  test('an account that is still named after an e-mail address', async ({
    page,
    standIn,
    disturb,
    seen,
  }) => {
    const { accounts } = standIn.world;
    const account = accounts.all.find(({ login }) => login.includes('@'))!;
    // The token request is answered with the session of the account found above, whatever is
    // typed. The number below therefore only has to be one that the form accepts.
    disturb({ path: 'openid-connect/token', status: 200, body: accounts.open(account) });
    await fillIn(page, '0600000009');
    await connect(page).click();
    await expect(page.getByText('Mettez à jour vos')).toBeVisible();
    // The request for the new details comes before the home screen, so nothing of home may have
    // been asked for yet.
    expect(seen(/zazidoriv\/home/)).toEqual([]);
  });

  test('a member who has left stays outside, after a restart too', async ({ page, open, hold }) => {
    await fillIn(page, '0600000007');
    await page.getByLabel('Mémoriser mon identifiant').click();
    // Holding the answer back keeps the progress bar up until `answer()` is called. A quick answer
    // could remove it before the test has looked.
    const answer = hold({ path: 'token' });
    await connect(page).click();
    await expect(page.getByRole('progressbar')).toBeVisible();
    answer();
    await expect(page.getByRole('progressbar')).toBeHidden();
    await expect(connect(page)).toBeVisible();
    // This start goes through the splash, where a browser without the flag would get the
    // introduction. With it, the remembered name shows, which proves that the member was
    // remembered but not let in.
    await page.evaluate(() => localStorage.setItem('FINISHED_INTRODUCTION', 'true'));
    await open();
    await expect(page.getByText('Samir Chraibi')).toBeVisible();
  });
});

test('a phone number may be pasted as it is written elsewhere', async ({ page }) => {
  await phoneField(page).click();
  // `insertText` puts the whole text in with one input event and no key presses, much as pasting
  // does. The field then has to drop the spaces and turn `+212 6…` into `06…`.
  await page.keyboard.insertText('+212 6 00 00 00 01');
  await expect(phoneField(page)).toHaveValue('0600000001');
});

test('wrong credentials are told and can be mended', async ({ page, seen }) => {
  await fillIn(page, '0500000001');
  // Hovering scrolls the button into view if need be, so that the place measured next cannot
  // change merely because the click scrolls.
  await connect(page).hover();
  const place = await connect(page).boundingBox();
  await connect(page).click();
  await expect(badge(page)).toBeVisible();
  // It does not slip away from under the finger.
  expect(await connect(page).boundingBox()).toEqual(place);
  // A number that begins with 05 is turned down by the form itself: the badge shows without a
  // request. The next attempt has a valid number and a wrong password, so it does reach the
  // server.
  expect(seen(/token/)).toEqual([]);

  await fillIn(page, '0600000001', 'wrong');
  await connect(page).click();
  // The request is awaited before the badge, since a badge alone could still be the one from the
  // first attempt.
  await expect.poll(() => seen(/token/).length).toBe(1);
  await expect(badge(page)).toBeVisible();
  await expect(passwordField(page)).toHaveValue('wrong');

  await passwordField(page).fill(demoPassword);
  // Enter in the phone field only moves on to the password; Enter in the password field sends the
  // form.
  await phoneField(page).press('Enter');
  await expect(passwordField(page)).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(home(page)).toBeVisible();
});

test('a second tap sends nothing', async ({ page, disturb, seen }) => {
  // The delay keeps the first request under way while the second click lands. With a quick answer
  // the form might already be gone, and the test would prove nothing.
  disturb({ path: 'token', delay: 500 });
  await fillIn(page, '0600000001');
  await connect(page).dblclick();
  await expect(home(page)).toBeVisible();
  expect(seen(/token/)).toHaveLength(1);
});

test('nothing typed is lost to a failure', async ({ page, disturb, standIn }) => {
  await fillIn(page, '0600000001');
  disturb({ path: 'token', cut: true });
  await connect(page).click();
  await expect(page.getByText('Délai de connexion expiré !')).toBeVisible();
  await page.getByRole('button', { name: 'Fermer' }).click();

  // This answer serves two attempts, because the dialog is left once by each of its buttons. The
  // second way leads to the contact sheet, which Escape closes again.
  disturb({ path: 'token', status: 400 });
  await connect(page).click();
  await page.getByRole('button', { name: 'Réessayer plus tard' }).click();
  await connect(page).click();
  await page.getByRole('button', { name: 'Contactez-nous' }).click();
  await expect(page.getByText('Appel Direct')).toBeVisible();
  await page.keyboard.press('Escape');

  // From here the server answers normally. Neither field is filled again, so reaching home proves
  // that both still hold what was typed at the start.
  standIn.world.disturbances.clear();
  await connect(page).click();
  await expect(home(page)).toBeVisible();
});

test('a remembered member only types the password, until he is forgotten', async ({
  page,
  open,
}) => {
  await fillIn(page, '0600000001');
  // The space bar ticks what a finger ticks.
  await page.getByRole('switch', { name: 'Mémoriser mon identifiant' }).press(' ');
  await connect(page).click();
  await expect(home(page)).toBeVisible();

  // The clock has to move before the app is opened again: with a session that still runs, the
  // start would lead home instead of to the form with the member's name.
  await letSessionExpire(page);
  await open();
  await expect(page.getByText('Salma Bennani')).toBeVisible();
  await expect(phoneField(page)).toBeHidden();
  // Going back to the welcome view and in again must keep the member; only the button for
  // forgetting him may bring the phone field back.
  await page.getByRole('button', { name: 'Retour' }).click();
  await page.getByText('Accéder à mon espace').click();
  await expect(page.getByText('Salma Bennani')).toBeVisible();

  await page.getByRole('button', { name: 'Oublier ce membre' }).click();
  await expect(phoneField(page)).toHaveValue('');
  // With nobody remembered, a new start stops at the welcome view, whereas it went straight to the
  // form with the name before.
  await open('Login');
  await expect(page.getByText('Accéder à mon espace')).toBeVisible();
});

test('who is not remembered leaves nothing behind', async ({ page }) => {
  await fillIn(page, '0500000001');
  await connect(page).click();
  await expect(badge(page)).toBeVisible();
  await page.getByRole('button', { name: 'Retour' }).click();
  await page.getByText('Accéder à mon espace').click();
  await expect(phoneField(page)).toHaveValue('');
  await expect(passwordField(page)).toHaveValue('');
  await expect(badge(page)).toBeHidden();
});

test('another screen hands over the phone number', async ({ page, open }) => {
  // The second opening replaces the one from `beforeEach`. `otherData` fills the phone field, and
  // the switch for remembering comes ticked with it.
  await open('Login', { data: true, otherData: '0600000002' });
  await expect(phoneField(page)).toHaveValue('0600000002');
  await expect(page.getByLabel('Mémoriser mon identifiant')).toBeChecked();
});

test('biometric login uses the saved credentials, whoever is remembered', async ({
  page,
  open,
  standIn,
}) => {
  const { accounts } = standIn.world;
  // Two members are needed to tell the two memories apart: 0600000001 turns the sensor on, then
  // 0600000002 logs in and is remembered. The form later greets the second while the sensor logs
  // in the first.
  await fillIn(page, '0600000001');
  await connect(page).click();
  await expect(home(page)).toBeVisible();
  await open('BiometricScreen');
  await page.getByRole('switch').click();
  await page.getByText('Activer', { exact: true }).click();
  await page.getByText('OK', { exact: true }).click();

  await open('Login', { data: true });
  await fillIn(page, '0600000002');
  await page.getByLabel('Mémoriser mon identifiant').click();
  await connect(page).click();
  await expect(amcHome(page)).toBeVisible();

  await letSessionExpire(page);
  await open();
  await expect(page.getByText('Karim Alaoui')).toBeVisible();
  const sensor = page.getByRole('button', { name: 'Connexion biométrique' });
  await declineSensor(sensor, standIn.world);
  await expect(page.getByText('Karim Alaoui')).toBeVisible();

  const account = accounts.find('0600000001')!;
  // Changes the password on the server only, so the one saved for the sensor no longer fits. The
  // refusal shows the form with the sensor's number, not that of the member who was greeted.
  account.password = 'changed';
  await sensor.click();
  await expect(badge(page)).toBeVisible();
  await expect(phoneField(page)).toHaveValue('0600000001');

  // Once the password fits again the same button works, so a refused attempt must not have thrown
  // the saved credentials away.
  account.password = demoPassword;
  await sensor.click();
  await expect(home(page)).toBeVisible();
});

test('the keyboard goes on where the next view begins', async ({ page, open }) => {
  await open('Login');
  await button(page, 'Accéder à mon espace').press('Enter');
  await expect(page.getByRole('heading', { name: 'Connexion' })).toBeFocused();
  // One step back from the heading reaches the control that leads to the welcome view. This holds
  // only if the focus really was on the heading.
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Bienvenue' })).toBeFocused();
});

test('a mouse reaches the last shortcut', async ({ page, open }) => {
  // The flags are written while a page of the app is open, since localStorage belongs to its
  // address. They are read at the next opening and add shortcuts, which push the last one out of
  // the window.
  await page.evaluate(() => {
    for (const flag of ['showOfflinePec', 'showBloodCenters']) localStorage.setItem(flag, 'true');
  });
  await open('Login');
  const last = page.getByText('Foire aux questions');
  await expect(last).not.toBeInViewport();
  // It hears nothing in its first moment.
  await expect(async () => {
    await page.getByText('Centres de').hover();
    await page.mouse.down();
    // The move is split into steps so that the page sees a drag to the left rather than one jump.
    // The whole gesture is repeated until the last shortcut shows completely.
    await page.mouse.move(20, 600, { steps: 4 });
    await page.mouse.up();
    await expect(last).toBeInViewport({ ratio: 1, timeout: 200 });
  }).toPass();
  await expect(page.getByText('Services utiles')).toBeVisible();
});

test.describe('the welcome view', () => {
  test.use({ build: 'production' });

  test('opens the public services that are switched on', async ({
    page,
    open,
    standIn,
    seen,
    bars,
  }) => {
    await page.evaluate(() => localStorage.setItem('FINISHED_INTRODUCTION', 'true'));
    standIn.world.device.configure({ show_blood_centers: 'false' });
    await open();
    // The pattern would match a shortcut named Don as well. The exact list of five therefore also
    // proves that none is shown while the blood centres are switched off.
    const shortcuts = page.getByRole('button', { name: /Demande|Don|Pharm|Centres|S.O.S|Foire/ });
    await expect(shortcuts).toHaveText([/prise en charge/, /Pharm/, /Centres/, /S.O.S/, /Foire/]);
    await page.getByText('Lumo\nS.O.S').click();
    // It fills the window, and no more, once it has slid in.
    const callButton = () =>
      page.getByRole('button', { name: 'Appeler' }).evaluate((button) => {
        const { x, width, bottom } = button.getBoundingClientRect();
        return { middle: Math.round(x + width / 2), bottom: Math.round(bottom) };
      });
    // The window is 390 by 844 pixels: half its width is 195, and 828 leaves 16 pixels below the
    // button, besides the bar at the bottom. Polling waits until the sheet has stopped moving.
    await expect.poll(callButton).toEqual({ middle: 195, bottom: 828 - bars.bottom });
    expect(seen(/device\/events/).map(({ body }) => body)).toEqual([{ name: 'l_s_non_connecte' }]);
  });
});
