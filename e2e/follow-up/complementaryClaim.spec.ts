import type { Page } from '@playwright/test';
import type { World } from '../../stand-in/world';
import { button, expect, openList, quietHome, settled, tab, test } from '../setup/fixtures.ts';
import { addButtons, file, pickFiles } from '../setup/pickFiles.ts';

const member = '0600000002';

const claimOf = (world: World, status: string) =>
  world.folders.of(world.members.get('1002')!).find((folder) => folder.status === status)!;

/**
 * The name of a card holds more than the number, so the number is looked for anywhere in it.
 */
const cardOf = (page: Page, { number }: { number: string }) =>
  page.getByRole('button', { name: new RegExp(number) });

async function enterFees(page: Page, amount: string) {
  // Relies on there being a single text field on the page; with two, the locator would be refused
  // as ambiguous.
  const fees = page.getByRole('textbox');
  await fees.fill(amount);
  // It may just have lost the focus to the last Enter.
  await fees.press('Enter');
}

/** Begins a correction, which can then be saved. */
async function correctFees(page: Page, amount: string) {
  // Expects the claim to be open and not yet in correction. Saving is left to the caller, which
  // first decides how the server will answer.
  await button(page, 'Modifier').click();
  await button(page, 'Modifier Frais engagés').click();
  await enterFees(page, amount);
}

/**
 * The digit keeps out the heading "Documents joints", which begins much the same.
 */
const documents = (page: Page) => page.getByRole('button', { name: /^Document \d/ });

test.beforeEach(async ({ page, standIn, disturb }) => {
  // Called by hand because this hook needs the page as well, to set the entry below.
  quietHome({ standIn, disturb });
  await page.addInitScript(() => localStorage.setItem('amcDashboard', 'SEEN'));
});

test('a paid claim opens its statement and its documents once they have really come', async ({
  page,
  open,
  standIn,
  disturb,
}) => {
  await open('amcHome', { member });
  await openList(page, 'Mes dossiers');
  await page.getByRole('radio', { name: 'Traités', exact: true }).click();
  await page.getByText(claimOf(standIn.world, 'RE').number).click();
  await expect(page.getByText('Remb. LUMO').first()).toBeVisible();
  // The listener comes before the press, so that a window opened for the download that is cut
  // would be noted.
  const opened: string[] = [];
  page.on('popup', (popup) => opened.push(popup.url()));
  disturb({ path: 'decompte', cut: true, times: 1 });
  await button(page, 'Télécharger').click();
  await button(page, 'Fermer').click();
  expect(opened).toEqual([]);

  let opening = page.waitForEvent('popup');
  await button(page, 'Télécharger').click();
  await opening;
  // The survey that follows.
  await button(page, 'Pas maintenant').click();

  await tab(page, 'Documents').click();
  // A wait is used up by one window, so the second needs a new one, again begun before its press.
  opening = page.waitForEvent('popup');
  await documents(page).first().click();
  await opening;
  // Pressing the heading adds the number of documents to its name.
  await button(page, 'Documents joints').click();
  await expect(button(page, 'Documents joints (2)')).toBeVisible();
});

test('a claim is corrected, and a second correction begins with what was kept', async ({
  page,
  open,
  standIn,
  disturb,
  hold,
  seen,
}) => {
  const claim = claimOf(standIn.world, 'EA');
  // Both are taken out before anything is removed: the first is deleted below by its name, the
  // second is expected to be the one left over.
  const [removed, kept] = claim.documents;
  await open('amcHome', { member });
  await tab(page, 'Mes dossiers').click();
  await page.getByText(claim.number).click();
  // The second press must neither end the correction nor change anything. Saving is offered but
  // disabled as long as nothing differs.
  await button(page, 'Modifier').dblclick();
  await expect(button(page, 'Sauvegarder')).toBeDisabled();

  await button(page, 'Modifier Bénificiaire').click();
  await expect(page.getByRole('radio', { name: /Karim Alaoui/ })).toBeChecked();
  await page.getByRole('radio', { name: /Inès Alaoui/ }).click();
  await button(page, 'Confirmer').click();
  await button(page, 'Modifier Frais engagés').click();
  // One decimal and a trailing space are refused with the example. Then "350,50" is taken, shown
  // with a point as "350.50 DH" and kept as the number 350.5.
  await enterFees(page, '350,5 ');
  await expect(page.getByText('Exemple XX.XX')).toBeVisible();
  await enterFees(page, '350,50');
  await expect(page.getByText('350.50 DH')).toBeVisible();

  await tab(page, 'Documents').click();
  await button(page, `Supprimer ${removed!.name}`).click();
  await button(page, 'Supprimer').click();
  // Held before the file is picked. The beneficiary and the fees have already changed, so it is
  // the file still on its way that keeps the button disabled.
  const takeFile = hold({ path: 'zazidoriv/documents' });
  await pickFiles(button(page, 'Ajouter'), 'Documents', file('recu.pdf'));
  await expect(button(page, 'Sauvegarder')).toBeDisabled();
  takeFile();
  // The first save is cut. The correction has to stay open with its edits, since the next press
  // sends them again without anything being entered anew.
  disturb({ path: 'amc/update', cut: true, times: 1 });
  await button(page, 'Sauvegarder').click();
  await button(page, 'Fermer').click();
  const lists = () => seen(/amc\/list/).length;
  const before = lists();
  // The double press may send one update, which with the one that was cut makes the two counted
  // below.
  await button(page, 'Sauvegarder').dblclick();
  await expect(page.getByText('Modification effectuée !')).toBeVisible();
  await expect.poll(lists).toBe(before + 1);
  expect(seen(/amc\/update/)).toHaveLength(2);
  // Lists are compared by length as well: the deleted document must be gone, and the new one may
  // not be there twice although saving was tried twice.
  expect(claim).toMatchObject({
    beneficiary: { beneficiaryName: 'Inès Alaoui' },
    fees: 350.5,
    documents: [kept, { name: 'recu.pdf' }],
  });

  await expect(page.getByText('recu.pdf')).toBeVisible();
  await tab(page, 'Statut').click();
  await expect(page.getByText('Inès Alaoui')).toBeVisible();
  await button(page, 'Modifier').click();
  await tab(page, 'Documents').click();
  await expect(button(page, 'Supprimer recu.pdf')).toBeVisible();
  // The second correction starts from the saved state, with the new file among the documents that
  // can be removed and no difference left to save.
  await expect(button(page, 'Sauvegarder')).toBeDisabled();
});

test('a claim that is opened again hears what became of the last visit', async ({
  page,
  open,
  standIn,
  disturb,
}) => {
  await open('amcHome', { member });
  await openList(page, 'Mes dossiers');
  const claim = claimOf(standIn.world, 'EA');
  await cardOf(page, claim).click();
  await correctFees(page, '412');
  // Four seconds leave room to go back, open the claim again and begin another correction before
  // the first save is answered.
  disturb({ path: 'amc/update', delay: 4000, times: 1 });
  await button(page, 'Sauvegarder').click();
  await button(page, 'Retour').click();
  await cardOf(page, claim).click();
  await button(page, 'Modifier').click();
  await button(page, 'Modifier Consultation').click();
  await page.getByRole('textbox').fill('12-02-2026');
  // The list below shows it, too.
  await expect(page.getByText('412 DH')).toHaveCount(2);
  // The late answer brings the new fees to the page but must not wipe out the date being typed.
  await expect(page.getByRole('textbox')).toHaveValue('12-02-2026');
  await button(page, 'Enregister').click();
  await button(page, 'Sauvegarder').click();
  await expect(page.getByText('12/02/2026')).toBeVisible();
  // Both corrections have to be there: the second save may not put the old fees back. The date was
  // typed with dashes and is kept with slashes.
  expect(claim).toMatchObject({ fees: 412, consulted: '12/02/2026' });
});

test('the list keeps its filters until a correction has been kept, and the tab of their sheet', async ({
  page,
  open,
  seen,
  disturb,
}) => {
  const narrowed = page.getByText('Bénéficiaire : Karim Alaoui').first();
  // Looked up anew at each use, so after filtering it stands for the first card of the narrowed
  // list.
  const card = page.getByRole('button', { name: /Dossier N°/ }).first();
  await open('amcHome', { member });
  await openList(page, 'Mes dossiers');
  await page.getByRole('radio', { name: 'Déposés', exact: true }).click();
  // Waits until the list has followed the choice, so that the filter is set on the new list and
  // not on the old one.
  await expect(card).toContainText('Déposé');
  await button(page, 'Filtrer').click();
  await tab(page, 'Bénéficiaire').click();
  await page.getByText('Karim Alaoui').click();
  await expect(narrowed).toBeVisible();
  const lists = () => seen(/amc\/list/).length;
  // Counted once the filter shows its effect, so that loading caused by the filters is not
  // mistaken for a reload after the correction.
  const before = lists();

  await card.click();
  await correctFees(page, '412');
  // A refused correction changes nothing on the server, so going back must keep the filter and
  // load no list.
  disturb({ path: 'amc/update', status: 400, times: 1 });
  await button(page, 'Sauvegarder').click();
  await button(page, 'OK').click();
  await button(page, 'Retour').click();
  // The page is given time to settle, because a reload set off by going back could start just
  // after the list appears.
  await settled(page);
  await expect(narrowed).toBeVisible();
  expect(lists()).toBe(before);

  await card.click();
  await correctFees(page, '412');
  await button(page, 'Sauvegarder').click();
  await expect(page.getByText('Modification effectuée !')).toBeVisible();
  await button(page, 'Retour').click();
  // After a correction that was kept, the list starts again with all claims, while the filter
  // sheet still opens at the tab used last.
  await expect(page.getByRole('radio', { name: 'Tous', exact: true })).toBeChecked();
  await button(page, 'Filtrer').click();
  await expect(tab(page, 'Bénéficiaire')).toHaveAttribute('aria-selected', 'true');
});

test('documents that are on their way are not asked for again', async ({
  page,
  open,
  standIn,
  hold,
}) => {
  const claim = claimOf(standIn.world, 'CI_M');
  await open('amcHome', { member });
  await openList(page, 'Mes dossiers');
  await page.getByRole('radio', { name: 'En cours', exact: true }).click();
  await cardOf(page, claim).click();
  await tab(page, 'Documents').click();
  await pickFiles(addButtons(page), 'Documents', file('rapport.pdf'));
  // Held so that the member can leave and return while the documents are still on their way.
  const answer = hold({ path: 'missing-docs' });
  await button(page, 'Envoyer').click();
  await button(page, 'Confirmer').click();
  await button(page, 'Retour').click();
  await cardOf(page, claim).click();
  await tab(page, 'Documents').click();
  // The page was opened anew before the answer and still offers to send. When the answer comes it
  // must reach this visit too, take the button away and list the document.
  await expect(button(page, 'Envoyer')).toBeVisible();
  answer();
  await expect(button(page, 'Envoyer')).toBeHidden();
  await expect(page.getByText('rapport.pdf')).toBeVisible();
  // The list has kept what it was narrowed to.
  await button(page, 'Retour').click();
  await expect(page.getByRole('radio', { name: 'En cours', exact: true })).toBeChecked();
});

test('a correction that is given up leaves the claim as it was', async ({
  page,
  open,
  standIn,
  seen,
}) => {
  const claim = claimOf(standIn.world, 'EA');
  await open('amcDetailsScreen', { data: claim.number, member });
  await button(page, 'Modifier').click();
  await settled(page);
  // Nothing has been changed, so giving up ends the correction without a question.
  await button(page, 'Annuler').click();
  await expect(button(page, 'Sauvegarder')).toBeHidden();

  await button(page, 'Modifier').click();
  await button(page, 'Modifier Consultation').click();
  // The shape is right, but February has no 31st day, so the date is refused with the same message
  // as a badly written one.
  await page.getByRole('textbox').fill('31-02-2026');
  await button(page, 'Enregister').click();
  await expect(page.getByText('Le format de la date est incorrect')).toBeVisible();
  await page.getByRole('textbox').fill('12-02-2026');
  await button(page, 'Enregister').click();
  await tab(page, 'Documents').click();
  // Each removal takes two presses, one on the document and one to confirm. The loop can run over
  // the claim itself because nothing is saved and its list stays whole.
  for (const { name } of claim.documents) {
    await button(page, `Supprimer ${name}`).click();
    await button(page, 'Supprimer').click();
  }
  // The date has changed, but a claim without documents can't be saved.
  await expect(button(page, 'Sauvegarder')).toBeDisabled();

  // What can't be saved yet is not lost by wanting to.
  await tab(page, 'Statut').click();
  await button(page, 'Annuler').click();
  const popUp = page.getByRole('alertdialog');
  await expect(popUp).toContainText('F2201');
  // Searched within the pop-up, because the page has a button with the same word.
  await popUp.getByText('Sauvegarder', { exact: true }).click();
  // Choosing to save leads to the documents, where one is lacking, and the correction stays open:
  // the new date is still there afterwards.
  await expect(button(page, 'Ajouter')).toBeVisible();
  await tab(page, 'Statut').click();
  await expect(page.getByText('12-02-2026')).toBeVisible();
  await button(page, 'Annuler').click();
  // Refusing to save drops the whole correction: the old date and both documents come back, and no
  // update has been sent from first to last.
  await popUp.getByText('Non', { exact: true }).click();
  await expect(page.getByText(claim.consulted)).toBeVisible();
  await tab(page, 'Documents').click();
  await expect(documents(page)).toHaveCount(2);
  expect(seen(/amc\/update/)).toHaveLength(0);
});

test('the documents that the insurer asks for are sent from the page of the claim', async ({
  page,
  open,
  standIn,
  seen,
}) => {
  const claim = claimOf(standIn.world, 'CI_M');
  await open('amcHome', { member });
  await openList(page, 'Mes dossiers');
  await page.getByRole('radio', { name: 'En cours', exact: true }).click();
  await page.getByText(claim.number).click();
  // The second press must not disturb the hint that opens, which is still there to be read and
  // closed.
  await button(page, 'Joindre les documents manquants').dblclick();
  await expect(page.getByText('Cliquez sur ”Joindre”')).toBeVisible();
  await button(page, 'OK').click();
  await expect(button(page, 'Envoyer')).toBeDisabled();
  // Without a limit for a single file.
  await pickFiles(addButtons(page), 'Documents', file('rapport.pdf', 11));
  await expect(page.getByText('rapport.pdf')).toBeVisible();
  const lists = () => seen(/amc\/list/).length;
  // Taken before sending, so that the one list request more comes from the documents that were
  // sent.
  const before = lists();
  await button(page, 'Envoyer').click();
  await button(page, 'Confirmer').click();
  await expect(page.getByText('Documents envoyés !')).toBeVisible();
  await expect.poll(lists).toBe(before + 1);
  // New documents go to the end of the list and are marked as a complement, which sets them apart
  // from those filed with the claim.
  expect(claim.documents.at(-1)).toMatchObject({ name: 'rapport.pdf', complement: true });

  await button(page, 'Merci, j’ai compris').click();
  await button(page, 'Pas maintenant').click();
  // After the survey is declined the member is still on the documents, where the new file is shown
  // under its own heading.
  await expect(tab(page, 'Documents')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('Documents rajoutés')).toBeVisible();
  await expect(page.getByText('rapport.pdf')).toBeVisible();
});
