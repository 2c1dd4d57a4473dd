/*
 * Checks in a browser how a password or a login gets replaced: once forgotten, before a first
 * login with a temporary password, and from the menu of a member with or without biometric login.
 * Helpers fill the forms by their French labels, and the tests chain them, in most cases up to a
 * login with the new credentials. What the app sent is then read back through `seen`, while
 * `disturb` makes a path fail and `standIn.world` gives access to the state behind the servers.
 * Failures and device settings have to be in place before the step that meets them.
 */
import type { Page } from '@playwright/test';
import { demoPassword } from '../../stand-in/members.ts';
import { declineSensor } from '../setup/declineSensor.ts';
import { button, expect, field, heading, home, sheetGone, test } from '../setup/fixtures.ts';

const phone = '0600000001';
/**
 * Belongs to nobody yet, so it is accepted as a new login, unlike 0600000002, which gets refused
 * further down as already in use.
 */
const newPhone = '0611111111';
/** Its signs mean something in an address. */
const newPassword = 'Nouveau&100%';

const code = (page: Page) => field(page, /^Entrez le code de vérification/);
const back = (page: Page) => button(page, 'Retour');
const sensor = (page: Page) => button(page, 'Connexion biométrique');
const loginField = (page: Page) => page.getByLabel('Numéro de téléphone');
/**
 * `getByLabel` matches parts of a label unless told otherwise, so a longer label that contains
 * these words could match as well and make the locator ambiguous.
 */
const passwordField = (page: Page) => page.getByLabel('Mot de passe', { exact: true });
/**
 * The callback runs in the browser and can't see the variables of the test, so the key is handed
 * over as an argument. A missing entry gives null.
 */
const stored = (page: Page, key: string) =>
  page.evaluate((name) => localStorage.getItem(name), key);

/**
 * Without `login` the number is left as the app shows it, which is how the tests prove that it was
 * kept or remembered. It doesn't wait for the outcome, because some callers expect another screen
 * than home.
 */
async function logIn(page: Page, password = demoPassword, login?: string) {
  if (login) await loginField(page).fill(login);
  await passwordField(page).fill(password);
  await button(page, 'Me connecter').click();
}

/**
 * Serves several forms: the one for a temporary password ends with "Confirmer", the one in the
 * menu with "Envoyer". A differing `confirmation` provokes the message about passwords that are
 * not identical.
 */
async function choosePassword(page: Page, password: string, confirmation = password) {
  await field(page, /^Nouveau mot de passe/).fill(password);
  await field(page, /^Conf/).fill(confirmation);
  await button(page, 'Confirmer').or(button(page, 'Envoyer')).click();
}

/**
 * Ends with the code because its sixth digit submits it; there is no button to press afterwards.
 */
async function changeLogin(page: Page) {
  await field(page, /^Votre nouveau/).fill(newPhone);
  await button(page, 'Confirmer').click();
  await code(page).fill('123456');
}

/** Opens an entry of the menu that a member has at home. */
async function openFromMenu(page: Page, entry: string) {
  await button(page, 'Menu').click();
  await button(page, entry).click();
  // Until it has gone, the menu shows his number, too.
  await sheetGone(page);
}

// The init script runs before the app's own scripts at each load, so the mark is in the storage
// from the start. Both lines must therefore come before a test calls `open`.
test.beforeEach(async ({ page, disturb }) => {
  disturb({ path: 'nps/eligibility', status: 500 });
  await page.addInitScript(() => localStorage.setItem('sideMenu', 'SEEN'));
});

test.describe('a forgotten password', () => {
  test('gives way to a new one', async ({ page, open, seen }) => {
    await open('Login', { data: true });
    await loginField(page).fill(phone);
    // A leftover to look for later: after the reset this field has to be empty, while the number
    // beside it is kept.
    await passwordField(page).fill('perdu');
    await button(page, 'Mot de passe oublié ?').click();
    await button(page, 'Envoyer').click();
    await expect(page.getByText('Ce champ est obligatoire')).toBeVisible();
    // The number is typed in its international form with spaces; the last request of this test
    // must carry it as 0600000001.
    await field(page, /^Numéro de téléphone/).fill('+212 6 00 00 00 01');
    await button(page, 'Envoyer').click();
    await code(page).fill('111111');
    await expect(page.getByText('Code invalide')).toBeVisible();
    await code(page).fill('123456');

    await expect(heading(page, 'Créez votre nouveau mot de passe')).toBeFocused();
    // This is the password the member already has, and it is refused. The same form then takes
    // another one.
    await choosePassword(page, demoPassword);
    await expect(page.getByText('Mot de passe refusé')).toBeVisible();
    await button(page, 'OK').click();
    await choosePassword(page, newPassword);
    await expect(page.getByText(`identifiant ${phone} a été modifié avec succès`)).toBeVisible();
    await button(page, 'Se connecter').click();

    await expect(loginField(page)).toHaveValue(phone);
    await expect(passwordField(page)).toHaveValue('');
    await logIn(page, newPassword);
    await expect(home(page)).toBeVisible();
    const verificationCode = '123456';
    // The last request counts, as the refused password may have caused one before. Comparing the
    // whole body also shows that the & and the % of the password arrive unchanged.
    expect(seen(/reset/).at(-1)?.body).toEqual({ phone, verificationCode, password: newPassword });
  });

  test('can wait: going back loses nothing, and a code that has expired is replaced', async ({
    page,
    open,
    standIn,
  }) => {
    // The number is handed to the screen, so `send` can press the button without typing anything.
    await open('ForgotPassword', { data: phone, otherData: true });
    const send = async () => {
      await button(page, 'Envoyer').click();
      await expect(page.getByText(`sur le numéro ${phone}`)).toBeVisible();
    };
    // Two ways back, two results: after the browser's own, the three digits typed are still there;
    // after the arrow, the field is empty.
    await send();
    await code(page).fill('123');
    await page.goBack();
    await send();
    await expect(code(page)).toHaveValue('123');
    await back(page).click();
    await send();
    await expect(code(page)).toHaveValue('');
    await code(page).fill('123456');

    await choosePassword(page, newPassword, 'NouveauX2026');
    await expect(page.getByText('ne sont pas identiques')).toBeVisible();
    // The code was accepted a moment ago and ends before the password is sent, so it is the last
    // step that fails with "Code invalide".
    standIn.world.oneTimeCodes.end('password reset', phone);
    await choosePassword(page, newPassword);
    await expect(page.getByText('Code invalide')).toBeVisible();
    await button(page, 'OK').click();
    await back(page).click();
    await back(page).click();
    await send();
    await code(page).fill('123456');
    // Nothing is typed here: both passwords must have survived the way back to the number and the
    // new code.
    await button(page, 'Confirmer').click();
    await expect(page.getByText('Opération réussie')).toBeVisible();
  });
});

test('a temporary password is changed before the first login', async ({ page, open, seen }) => {
  const login = '0600000008';
  await open('Login', { data: true });
  await logIn(page, demoPassword, login);
  await expect(heading(page, /mot de passe temporaire/)).toBeVisible();
  await back(page).click();
  await expect(passwordField(page)).toHaveValue(demoPassword);
  await button(page, 'Me connecter').click();

  // The form is sent empty first, then with the temporary password itself, which is refused as a
  // new one.
  await button(page, 'Confirmer').click();
  await expect(page.getByText('Ce champ est obligatoire')).toBeVisible();
  await expect(page.getByText('au moins 10 caractères')).toHaveCount(2);
  await choosePassword(page, demoPassword);
  await expect(page.getByText('Mot de passe refusé')).toBeVisible();
  await button(page, 'OK').click();
  await choosePassword(page, newPassword);
  await button(page, 'D’accord').click();

  await expect(loginField(page)).toHaveValue(login);
  await expect(passwordField(page)).toHaveValue('');
  await logIn(page, newPassword);
  await expect(home(page)).toBeVisible();
  const change = seen(/password\/update/).at(-1);
  expect(change?.body).toEqual({ newPassword, phone: login, temporaryPassword: demoPassword });
  // He isn't logged in yet, so the request goes without a token and proves who he is by the
  // temporary password in its body.
  expect(change?.headers.authorization).toBeUndefined();
});

test.describe('a member without biometric login', () => {
  test.beforeEach(async ({ page, open, standIn }) => {
    // Set before the app opens, so that it finds a phone without a sensor from the start.
    standIn.world.device.sensor.kind = 'none';
    await open('Login', { data: true });
    await page.getByLabel('Mémoriser mon identifiant').click();
    await logIn(page, demoPassword, phone);
  });

  test('changes his login', async ({ page, disturb, seen }) => {
    await openFromMenu(page, 'Modifier mon identifiant (GSM)');
    await expect(page.getByText(phone)).toBeVisible();
    // The second number has ten digits and still gets the message about ten digits, so the length
    // alone doesn't decide. The third is refused in a pop-up, which is why one OK follows the
    // loop.
    for (const [number, fault] of [
      [phone, 'est votre identifiant actuel'],
      ['0500000001', 'sur 10 chiffres'],
      ['0600000002', 'Numéro déjà utilisé'],
    ] as const) {
      await field(page, /^Votre nouveau/).fill(number);
      await button(page, 'Confirmer').click();
      await expect(page.getByText(fault)).toBeVisible();
    }
    await button(page, 'OK').click();

    // Fails once, at the very last step. The code stays in its field, the new number in the form,
    // and the second attempt goes through.
    disturb({ path: 'login/update/finalize', status: 400, times: 1 });
    await changeLogin(page);
    await button(page, 'OK').click();
    await expect(code(page)).toHaveValue('123456');
    await back(page).click();
    await expect(field(page, /^Votre nouveau/)).toHaveValue(newPhone);
    await changeLogin(page);
    await expect(page.getByText(`Votre nouveau numéro ${newPhone}`)).toBeVisible();
    await button(page, 'Se connecter').click();

    // He is known by it, and types only the password.
    await expect(page.getByText('Salma Bennani')).toBeVisible();
    await logIn(page);
    await expect(home(page)).toBeVisible();
    expect(seen(/token/).at(-1)?.body).toMatchObject({ username: newPhone });
  });

  test('changes his password', async ({ page, disturb, seen }) => {
    await openFromMenu(page, 'Changer mon mot de passe');
    disturb({ path: 'password/change', cut: true, times: 1 });
    await choosePassword(page, newPassword);
    await button(page, 'Fermer').click();
    // A double click must not send twice: the two requests expected below are the one that was cut
    // and a single one from here.
    await button(page, 'Envoyer').dblclick();
    await expect(page.getByText('Votre changement de mot de passe')).toBeVisible();
    expect(seen(/password\/change/)).toHaveLength(2);
    await button(page, 'OK').click();

    await expect(page.getByText('Salma Bennani')).toBeVisible();
    await logIn(page, newPassword);
    await expect(home(page)).toBeVisible();
  });
});

test.describe('a member with biometric login', () => {
  test.beforeEach(async ({ page, open }) => {
    await open('Login', { data: true });
    await page.getByLabel('Mémoriser mon identifiant').click();
    await logIn(page, demoPassword, phone);
    await button(page, 'Activer').click();
    await button(page, 'OK').click();
  });

  // Each entry yields two tests, one that renews biometric login and one that declines it.
  // `credentials` is what the next login must send, `remembered` what the phone must still hold as
  // user name.
  const changes = {
    login: {
      entry: 'Modifier mon identifiant (GSM)',
      change: changeLogin,
      credentials: { username: newPhone, password: demoPassword },
      /** Another login than the one that the phone remembered. */
      remembered: null,
    },
    password: {
      entry: 'Changer mon mot de passe',
      change: (page: Page) => choosePassword(page, newPassword),
      credentials: { username: phone, password: newPassword },
      remembered: phone,
    },
  };
  for (const [what, { entry, change, credentials, remembered }] of Object.entries(changes)) {
    test(`goes on with it after a new ${what}`, async ({ page, standIn, seen }) => {
      await openFromMenu(page, entry);
      await change(page);
      // After the sensor was declined the offer stays open, so the same button can be pressed
      // again.
      await declineSensor(button(page, 'Réactiver la biométrie'), standIn.world);
      await page.keyboard.press('Escape');
      await button(page, 'Réactiver la biométrie').click();
      await expect(page.getByText('Activation réussie')).toBeVisible();
      await button(page, 'OK').click();

      await expect(heading(page, 'Connexion')).toBeVisible();
      expect(await stored(page, 'username')).toBe(remembered);
      // No password is typed: the request for the token shows that the credentials behind the
      // sensor were replaced by the new ones.
      await sensor(page).click();
      await expect(home(page)).toBeVisible();
      expect(seen(/token/).at(-1)?.body).toMatchObject(credentials);
    });

    test(`does without it after a new ${what}`, async ({ page }) => {
      await openFromMenu(page, entry);
      await change(page);
      await button(page, 'Non, merci').click();
      await expect(heading(page, 'Connexion')).toBeVisible();
      expect(await stored(page, 'username')).toBe(remembered);
      await expect(sensor(page)).toBeHidden();
      // After a change of login nothing is remembered, so the new number has to be typed; after a
      // change of password it is still filled in.
      await logIn(page, credentials.password, remembered ? undefined : newPhone);
      await expect(home(page)).toBeVisible();
    });
  }

  test('loses it with a forgotten password', async ({ page, open }) => {
    // An hour later the app opens at the login, with the sensor still on offer. The button
    // disappears once the password has been reset.
    await page.clock.setFixedTime(new Date(Date.now() + 3_600_000));
    await open();
    await expect(sensor(page)).toBeVisible();
    await button(page, 'Mot de passe oublié ?').click();
    await field(page, /^Numéro de téléphone/).fill(phone);
    await button(page, 'Envoyer').click();
    await code(page).fill('123456');
    await choosePassword(page, newPassword);
    await expect(page.getByText(`identifiant ${phone} a été réinitialisé`)).toBeVisible();
    await button(page, 'Se connecter').click();
    await expect(sensor(page)).toBeHidden();
  });
});
