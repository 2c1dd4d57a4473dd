/*
 * Follows a member's request for another bank account, from the form to the insurer's decision.
 * The tests act on the page, change the world behind it with `examine` or `disturb`, and check
 * what is shown or what `seen` has recorded. Some come from the home by the menu, others open
 * `ribScreen` directly with the data it needs. A decision made in the world is looked for after
 * the account has been left and opened again.
 */
import type { Page } from '@playwright/test';
import { button, expect, popUp, quietHome, sheet, test } from '../setup/fixtures.ts';
import { addButtons, file, pickFiles } from '../setup/pickFiles.ts';

const member = '0600000001';
const newRib = '230780000000000000990155';

const number = (page: Page) => page.getByRole('textbox', { name: 'Nouveau RIB' });
const send = (page: Page) => button(page, 'Envoyer');
const account = (page: Page) => page.getByText('Compte bancaire actuel', { exact: true });
const waiting = (page: Page) => page.getByText('En cours de validation', { exact: true });

/** By the entry of the menu. */
async function openAccount(page: Page) {
  await button(page, 'Menu').click();
  await page.getByText('Modifier mon RIB').click();
  await expect(account(page)).toBeVisible();
}

test.beforeEach(async ({ page, standIn, disturb }) => {
  quietHome({ standIn, disturb });
  await page.addInitScript(() => localStorage.setItem('sideMenu', 'SEEN'));
});

test('a member asks for another account, is refused, asks again and is paid there', async ({
  page,
  open,
  standIn,
  disturb,
}) => {
  // Triples the time allowed, since this test goes through two whole requests and opens the
  // account several times.
  test.slow();
  const { bankAccounts } = standIn.world;
  // Has to start on the page of the account, and takes one request from the form to the last
  // button of its confirmation.
  const ask = async () => {
    await button(page, 'Modifier').click();
    await number(page).fill(newRib);
    await pickFiles(addButtons(page), 'Documents', file('attestation.pdf'));
    await send(page).click();
    await expect(popUp(page)).toContainText(newRib);
    await expect(popUp(page)).toContainText('attestation.pdf');
    await button(page, 'Confirmer').click();
    await button(page, 'J’ai compris').click();
  };
  /** The home keeps the account as it was when it was loaded. */
  const comeAgain = async () => {
    await button(page, 'Retour').click();
    await openAccount(page);
  };

  await open('Home', { member });
  await openAccount(page);
  await ask();
  // Comes after the first request only: the second `ask` below goes on without this answer.
  await button(page, 'Pas maintenant').click();
  await expect(waiting(page)).toBeVisible();
  await comeAgain();
  await expect(waiting(page)).toBeVisible();

  // The refusal has to come with its reason, because the page shows that text to the member.
  bankAccounts.examine('1001', { codeStatus: 'R', motif: 'Le document est illisible.' });
  await comeAgain();
  await expect(page.getByText('Le document est illisible.')).toBeVisible();
  const document = page.getByRole('button', { name: /^attestation.pdf/ });
  // Only the first download fails. The second tap on the same document then has to open it, so a
  // failure must not leave the button dead.
  disturb({ path: 'rib/.*/download', status: 400, times: 1 });
  await document.click();
  await button(page, 'OK').click();
  // The waiting begins before the tap, or a window that opens at once would be missed.
  const opening = page.waitForEvent('popup');
  await document.click();
  await (await opening).close();

  await ask();
  await expect(waiting(page)).toBeVisible();
  // Once accepted, the new number stands as the current account and the mark of the waiting
  // request goes away.
  bankAccounts.examine('1001', { codeStatus: 'V' });
  await comeAgain();
  await expect(page.getByText(newRib)).toBeVisible();
  await expect(waiting(page)).toBeHidden();
});

test('an account that is opened again hears of the request that was on its way', async ({
  page,
  open,
  hold,
}) => {
  await open('Home', { member });
  await openAccount(page);
  await button(page, 'Modifier').click();
  await number(page).fill(newRib);
  await pickFiles(addButtons(page), 'Documents', file('attestation.pdf'));
  // The request stays unanswered until `answer()` is called, which leaves time to go back to the
  // home and open the account anew.
  const answer = hold({ path: 'zazidoriv/rib$' });
  await send(page).click();
  await button(page, 'Confirmer').click();
  await expect(popUp(page)).toHaveCount(0);
  await button(page, 'Retour').click();
  await expect(account(page)).toBeVisible();
  await button(page, 'Retour').click();
  await openAccount(page);
  // Without this check the last one would prove little: the mark must be missing before the answer
  // to show that the answer brought it.
  await expect(waiting(page)).toBeHidden();
  answer();
  await expect(waiting(page)).toBeVisible();
});

test.describe('the request', () => {
  test.beforeEach(async ({ page, open, standIn }) => {
    // The screen is handed its data when it opens, as it is not reached through the home here.
    const data = standIn.world.bankAccounts.summary('1001');
    const otherData = standIn.world.members.get('1001')?.adherent;
    await open('ribScreen', { member, data, otherData });
    await button(page, 'Modifier').click();
  });

  test('is sent with another number of 24 characters and its certificate', async ({
    page,
    standIn,
    disturb,
    seen,
  }) => {
    const current = standIn.world.bankAccounts.summary('1001')!.ribValid!;
    await expect(number(page)).toHaveValue(current);
    // Holds the upload back by half a second, so that typing the number and pressing Enter may
    // fall into it. The document has to survive that.
    disturb({ path: 'files/add', delay: 500, times: 1 });
    await pickFiles(addButtons(page), 'Documents', file('attestation.pdf'));
    // Leaves 23 of the 24 characters. Enter must then mark the number as invalid and not send it.
    await number(page).fill(newRib.slice(1));
    await number(page).press('Enter');
    await expect(page.getByText('RIB invalide')).toBeVisible();
    await expect(page.getByText('attestation.pdf')).toBeVisible();
    await expect(send(page)).toBeDisabled();
    await button(page, 'Supprimer : Nouveau RIB').click();
    await expect(number(page)).toHaveValue('');

    // As banks print it, and one more.
    await number(page).fill('230 780 0000000000009901 55');
    await expect(number(page)).toHaveValue(newRib);
    // With the caret at the start, a 25th character would push the last one out if the field
    // merely cut the text off. It has to refuse the 9 and stay as it was.
    await number(page).press('Home');
    await number(page).pressSequentially('9');
    await expect(number(page)).toHaveValue(newRib);
    // The number is complete and the certificate is there, but asking for the account one already
    // has is not possible.
    await number(page).fill(current);
    await expect(send(page)).toBeDisabled();
    await number(page).fill(newRib);

    disturb({ path: 'zazidoriv/rib$', cut: true, times: 1 });
    // The cut uses up the first round, which ends with "Fermer"; the second gets through and ends
    // with "J’ai compris". The form must still be filled in between, as nothing is typed again.
    for (const answer of ['Fermer', 'J’ai compris']) {
      await send(page).click();
      await button(page, 'Confirmer').dblclick();
      await button(page, answer).click();
    }
    // Two rounds with a double click each could make four requests. Exactly two may be seen, and
    // the second has to repeat the first unchanged.
    const [first, second, ...others] = seen(/zazidoriv\/rib$/).map(({ body }) => body);
    expect(second).toEqual(first);
    expect(others).toEqual([]);
    expect(second).toMatchObject({ rib: newRib, typeDemande: 'MODIFICATION_RIB' });
  });

  test('shows on the page of the account also when its answer is not waited for', async ({
    page,
    hold,
    seen,
  }) => {
    await number(page).fill(newRib);
    await pickFiles(addButtons(page), 'Documents', file('attestation.pdf'));
    const answer = hold({ path: 'zazidoriv/rib$' });
    await send(page).click();
    await button(page, 'Confirmer').click();
    await expect(popUp(page)).toHaveCount(0);
    // Out of reach: what is on its way can't be changed any more.
    expect(await number(page).count()).toBe(0);
    await button(page, 'Retour').click();
    answer();
    await expect(waiting(page)).toBeVisible();
    // Leaving the form usually must not cost the certificate: the request that is on its way
    // refers to it, so no deletion may be sent.
    expect(seen(/files\/delete/)).toEqual([]);
  });
});

test('past requests open from their list, and lead back to it', async ({
  page,
  open,
  standIn,
  disturb,
}) => {
  const data = standIn.world.bankAccounts.summary('1001');
  disturb({ path: 'rib/history', status: 500, times: 1 });
  await open('ribScreen', { member, data });
  await button(page, 'Historique').click();
  // A list that failed to load must not pass for an empty one.
  await expect(sheet(page)).not.toContainText('La liste est vide');
  await button(page, 'Réessayez').click();
  await expect(sheet(page).getByText('Cette semaine')).toBeVisible();
  const refused = sheet(page).getByRole('button', { name: /Rib rejeté/ });
  await refused.click();
  await expect(page.getByText('Le titulaire du compte n’est pas l’adhérent.')).toBeVisible();
  await button(page, 'Retour').click();
  // The same entry is tapped a second time, which works only if "Retour" has led back to the open
  // list.
  await refused.click();
  await expect(page.getByText('attestation RIB.pdf')).toBeVisible();
  await expect(sheet(page)).toHaveCount(0);
  // The phone's own button leads to the account.
  await page.goBack();
  await expect(account(page)).toBeVisible();
  await expect(sheet(page)).toHaveCount(0);
});

test('a member without an account is told whom to ask', async ({ page, open, seen }) => {
  await open('ribScreen', { member });
  await expect(page.getByText('Absence de RIB')).toBeVisible();
  await expect(button(page, 'Historique')).toBeHidden();
  // With no account to show, neither its data nor its history is asked for.
  expect(seen(/zazidoriv\/rib/)).toEqual([]);
});
