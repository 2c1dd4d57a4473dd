/*
 * Checks in a browser how an insured person becomes a member, and how an existing member moves to
 * a phone number as login. The helpers follow the order of the screens: identity, then contact
 * details and a code by phone, then a password; each step needs the one before to have been
 * accepted. The tests run through this path and vary it with wrong input, ways back, failing
 * servers and an expired wait. They judge the result by what the screens show and by the requests
 * that `seen` returns.
 */
import type { Page } from '@playwright/test';
import { demoPassword } from '../../stand-in/members.ts';
import { button, expect, field, heading, home, test } from '../setup/fixtures.ts';

const code = (page: Page) => field(page, /^Entrez le code de vérification/);
const back = (page: Page) => button(page, 'Retour');
const phone = '0611111111';

/**
 * Works on both screens of identification, by affiliation number or by CIN; the caller names the
 * field. The date is typed as bare digits: 14031984 is shown as 14-03-1984 and sent as 14/03/1984.
 */
async function identify(page: Page, identifier: string | RegExp, number: string) {
  await field(page, identifier).fill(number);
  await field(page, /^Date de naissance/).fill('14031984');
  // A click toggles the box instead of setting it, so the helper expects to find it unticked.
  await page.getByRole('checkbox').click();
  await button(page, 'Vérifier').click();
}

/**
 * Whatever else the form requires, such as the CIN, must be filled in before. The wait at the end
 * ensures that the screen for the code has come, as callers type into it at once.
 */
async function askForCode(page: Page) {
  await field(page, /^Numéro de téléphone/).fill(phone);
  await button(page, 'Envoyer code').click();
  await expect(page.getByText(`sur le numéro ${phone}`)).toBeVisible();
}

async function choosePassword(page: Page, password = demoPassword) {
  await field(page, /^Créér votre mot de passe/).fill(password);
  await field(page, /^Confirmer votre mot de passe/).fill(password);
  await button(page, 'Confirmer').click();
}

test.describe('an insured person', () => {
  // Returning the promise of `open` makes the runner wait for the screen before a test starts.
  test.beforeEach(({ open }) => open('Inscription'));

  test('becomes a member and enters his space', async ({ page, seen }) => {
    await expect(button(page, 'Vérifier')).toBeDisabled();
    await identify(page, 'N° d’affiliation', '2001');
    await expect(heading(page, 'Créez votre compte')).toBeFocused();
    await button(page, 'Envoyer code').click();
    // CIN and phone number are required; the e-mail address may stay empty.
    await expect(page.getByText('Ce champ est obligatoire')).toHaveCount(2);

    await field(page, /CIN/).fill('AB2001');
    // The spaces around the address must be gone in the request checked below.
    await field(page, /^E-mail/).fill(' ghita@exemple.ma ');
    await askForCode(page);
    // The field is ready for it.
    await expect(code(page)).toBeFocused();
    // These keys go to whatever has the focus, so the code arrives without a click on the field.
    await page.keyboard.type('123456');
    await choosePassword(page, 'simple');
    await expect(page.getByText('au moins 10 caractères')).toHaveCount(2);
    await choosePassword(page);

    await expect(heading(page, /Bienvenue/)).toBeFocused();
    await expect(back(page)).toBeHidden();
    // A double click must log in once: a single request for a token is expected below.
    await button(page, 'Accéder à mon espace').dblclick();
    await expect(home(page)).toBeVisible();

    const person = { hrNumber: null, insuredNumber: '2001' };
    const verificationCode = '123456';
    // The four requests in their order: identity, details, code, password. The first two spell the
    // fields for card and birth date differently, and the exact comparison guards both spellings.
    expect(seen(/accounts|boarding/).map(({ body }) => body)).toEqual([
      { ...person, cardId: null, birthDate: '14/03/1984' },
      {
        ...person,
        cardID: null,
        newCardId: 'AB2001',
        phone,
        email: 'ghita@exemple.ma',
        birthdate: '14/03/1984',
      },
      { phone, verificationCode },
      { phone, verificationCode, password: demoPassword },
    ]);
    expect(seen(/token/)).toHaveLength(1);
    // Both storages are turned into one text, so the password would be found under whatever key it
    // was kept.
    const traces = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
    expect(traces).not.toContain(demoPassword);
  });

  test('who is not recognised finds help, and another way', async ({ page, seen }) => {
    await identify(page, 'N° d’affiliation', '1');
    await button(page, 'Contactez-nous').last().click();
    await button(page, 'Réessayer de s’identifier').click();
    // Nothing is typed again: the form must have kept the number, the date and the ticked box.
    await button(page, 'Vérifier').click();
    await button(page, 'Réessayez').click();

    await button(page, 'Option alternative').click();
    await expect(heading(page, 'Identification par numéro de CIN')).toBeFocused();
    // The date moves along to the other way of identification; the number of the card has to be
    // typed.
    await expect(field(page, /^Date de naissance/)).toHaveValue('14-03-1984');
    await expect(button(page, 'Vérifier')).toBeDisabled();
    await field(page, /CIN/).fill('ab2001');
    await button(page, 'Vérifier').click();
    await expect(field(page, /CIN/)).toHaveValue('ab2001');
    await askForCode(page);
    // The identity goes out in capitals and the new card number as typed. An e-mail address left
    // empty is sent as null, not as an empty text.
    expect(seen(/boarding/)[0]?.body).toMatchObject({
      cardID: 'AB2001',
      newCardId: 'ab2001',
      email: null,
      hrNumber: null,
      insuredNumber: null,
    });
  });

  test('may go back without losing what he has typed', async ({ page }) => {
    await button(page, 'Option alternative').click();
    await identify(page, /CIN/, 'AB2001');
    await askForCode(page);
    await code(page).fill('123');
    await back(page).click();
    await expect(field(page, /^Numéro de téléphone/)).toHaveValue(phone);
    await button(page, 'Envoyer code').click();
    // Asking again empties the field, so the three digits typed before are gone. A complete code,
    // in contrast, is still there after stepping back from the password.
    await expect(code(page)).toHaveValue('');
    await code(page).fill('123456');
    await expect(heading(page, /Finalisez/)).toBeVisible();

    await back(page).click();
    await expect(code(page)).toHaveValue('123456');
    await back(page).click();
    await back(page).click();
    await expect(heading(page, 'Identifiez-vous')).toBeVisible();
    // He identified himself by CIN, so this field was never filled. The date belongs to both
    // screens and is kept.
    await expect(field(page, /^N° d’affiliation/)).toHaveValue('');
    await expect(field(page, /^Date de naissance/)).toHaveValue('14-03-1984');
    await button(page, 'Vérifier').click();
    await expect(page.getByText('Ce champ est obligatoire')).toBeVisible();
  });

  test('gets a new code each minute, until there are no more', async ({ page, seen }) => {
    // The clock has to be in place before the countdown starts, or `fastForward` couldn't move it.
    await page.clock.install();
    await identify(page, 'N° d’affiliation', '2001');
    await field(page, /CIN/).fill('AB2001');
    await askForCode(page);
    await code(page).fill('111111');
    await expect(page.getByText('Code invalide')).toBeVisible();
    // Three more codes can be asked for, each after a minute's wait: two are left after the first,
    // one after the second, none after the third. Then the button disappears.
    for (const left of ['restantes : 2', 'restantes : 1', 'épuisé toutes']) {
      await expect(button(page, 'Renvoyer')).toBeDisabled();
      await page.clock.fastForward('01:00');
      await button(page, 'Renvoyer').click();
      await expect(page.getByText(left)).toBeVisible();
    }
    await expect(button(page, 'Renvoyer')).toBeHidden();
    await button(page, 'Contactez-nous').click();
    await expect(page.getByText('Appel Direct')).toBeVisible();
    await page.keyboard.press('Escape');

    // A touch on a cell clears the code from there on. The field lies over it.
    const [cells, second] = [code(page), page.getByTestId('sign-up-third-step-otp-text2')];
    const [left, right] = [await cells.boundingBox(), await second.boundingBox()];
    // The distance between the left edges of field and second cell is where that cell begins
    // inside the field. The click clears from there on and leaves the first 1 of 111111, so typing
    // 23456 makes 123456.
    await cells.click({ position: { x: right!.x - left!.x, y: 20 } });
    await page.keyboard.type('23456');
    await expect(heading(page, /Finalisez/)).toBeVisible();
    // One check for 111111 and one for 123456: an incomplete code is not sent.
    expect(seen(/boarding\/check/)).toHaveLength(2);
  });

  test('can try again when something fails', async ({ page, disturb, standIn }) => {
    await identify(page, 'N° d’affiliation', '2002');
    await field(page, /CIN/).fill('AB2002');
    // Without `times` the failure lasts until the disturbances are cleared, so that has to happen
    // before each new attempt.
    disturb({ path: 'boarding', cut: true });
    await field(page, /^Numéro de téléphone/).fill(phone);
    await button(page, 'Envoyer code').click();
    await button(page, 'Fermer').click();
    standIn.world.disturbances.clear();
    await askForCode(page);
    await code(page).fill('123456');
    disturb({ path: 'finalize', status: 400 });
    await choosePassword(page);
    await button(page, 'OK').click();
    standIn.world.disturbances.clear();
    // Pressed without typing: the passwords must still stand in the form after the refusal.
    await button(page, 'Confirmer').click();

    disturb({ path: 'token', status: 500 });
    await button(page, 'Accéder à mon espace').click();
    // Waits until the failed login is over. Cleared any earlier, the disturbance might no longer
    // hit the first attempt.
    await expect(page.getByRole('progressbar')).toBeHidden();
    standIn.world.disturbances.clear();
    await button(page, 'Accéder à mon espace').click();
    await expect(page.getByTestId('amc_home_dashboard_text')).toBeVisible();
  });
});

test('who leaves with his new account finds the login as new', async ({ page, open }) => {
  await open('Login', { data: true, otherData: '0600000002' });
  await back(page).click();
  await button(page, 'Créer un nouveau compte').click();
  await identify(page, 'N° d’affiliation', '2001');
  await field(page, /CIN/).fill('AB2001');
  await askForCode(page);
  await code(page).fill('123456');
  await choosePassword(page);
  await expect(heading(page, /Bienvenue/)).toBeFocused();
  await page.goBack();
  await button(page, 'Accéder à mon espace').click();
  // Neither the number that the login was opened with nor that of the new account may be left in
  // the field.
  await expect(page.getByLabel('Numéro de téléphone')).toHaveValue('');
});

test('a member moves from an e-mail address to a phone number', async ({ page, open, seen }) => {
  await open('Login', { data: true });
  await page.getByLabel('Mémoriser mon identifiant').click();
  await page.getByLabel('Numéro de téléphone').fill('0600000009');
  await page.getByLabel('Mot de passe', { exact: true }).fill(demoPassword);
  await button(page, 'Me connecter').click();
  await button(page, 'Mettre à jour').click();

  await expect(field(page, /^E-mail/)).toHaveValue('nora.sebti@exemple.ma');
  // An address is optional but has to be valid if there is one: "nora" is refused, an empty field
  // passes.
  await field(page, /^E-mail/).fill('nora');
  await field(page, /^Numéro de téléphone/).fill(phone);
  await button(page, 'Envoyer code').click();
  await expect(page.getByText('adresse e-mail valide')).toBeVisible();
  await field(page, /^E-mail/).fill('');
  await askForCode(page);
  await code(page).fill('123456');
  await button(page, 'Accéder à mon espace').click();
  await expect(home(page)).toBeVisible();
  // The password isn't asked for again: the app logs in with the new number and the password typed
  // at the start.
  expect(seen(/token/).at(-1)?.body).toMatchObject({ username: phone, password: demoPassword });

  // An hour later the app must show the new number, as he had ticked the box to be remembered.
  await page.clock.setFixedTime(new Date(Date.now() + 3_600_000));
  await open();
  await expect(page.getByText('Nora Sebti')).toBeVisible();
  await expect(page.getByText(phone)).toBeVisible();
});

/**
 * Each entry leads from the form for the move to outside. The second counts on the failure that
 * the test sets up for `user/migrate`.
 */
const waysOut = {
  'by the arrow': (page: Page) => back(page).click(),
  'after a failure': async (page: Page) => {
    await field(page, /^Numéro de téléphone/).fill(phone);
    await button(page, 'Envoyer code').click();
    await button(page, 'Accueil').click();
  },
};
for (const [way, leave] of Object.entries(waysOut)) {
  test(`who does not move and leaves ${way} is logged out`, async ({ page, open, disturb }) => {
    disturb({ path: 'user/migrate', status: 500 });
    await open('Login', { data: true });
    await page.getByLabel('Numéro de téléphone').fill('0600000009');
    await page.getByLabel('Mot de passe', { exact: true }).fill(demoPassword);
    await button(page, 'Me connecter').click();
    await button(page, 'Mettre à jour').click();
    await leave(page);
    await expect(page.getByText('Accéder à mon espace')).toBeVisible();
    // An empty place in the storage shows that the login was really dropped, not just that another
    // screen is in front.
    expect(await page.evaluate(() => localStorage.getItem('CLIENT_ID'))).toBeNull();
  });
}
