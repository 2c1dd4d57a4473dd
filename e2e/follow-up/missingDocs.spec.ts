import type { Page } from '@playwright/test';
import type { World } from '../../stand-in/world';
import { button, expect, popUp, quietHome, sheetGone, test } from '../setup/fixtures.ts';
import { addButtons, file, pickDocuments, pickFiles } from '../setup/pickFiles.ts';

const member = '0600000001';
const record = (world: World) => world.members.get('1001')!;

/**
 * The approval is looked up by the status it has now, so it has to be taken before anything is
 * sent. Sending moves it from '7' to '10', and the same object is read again afterwards.
 */
const approvalOf = (world: World) =>
  world.priorApprovals.of(record(world)).find(({ status }) => status === '7')!;

const claimOf = (world: World) =>
  world.folders.of(record(world)).find(({ status }) => status === 'CI_C')!;

/** What waits at the servers. */
const names = (world: World) => [...world.documents.values()].map(({ name }) => name);

const send = (page: Page) => button(page, 'Envoyer');

test.describe('a prior approval', () => {
  const badges = (page: Page) => button(page, 'Ajouter les documents manquants');
  const arrow = (page: Page) => button(page, 'Retour');

  test.beforeEach(async ({ page, open, standIn, disturb }) => {
    // Called by hand because this hook needs more fixtures than quietHome takes. It has to come
    // before open, so that Home loads with it in place.
    quietHome({ standIn, disturb });
    await open('Home', { member });
    await page.getByRole('tab', { name: 'Prises en charge' }).click();
    await badges(page).first().click();
    await expect(page.getByText('3 Document manquant(s)')).toBeVisible();
  });

  test('gets its documents, whatever they are, and its list shows it', async ({
    page,
    standIn,
    disturb,
    seen,
  }) => {
    const approval = approvalOf(standIn.world);
    // Two files on the first card, one on the second and one on the third make the four names
    // expected below, in the order of the cards.
    await pickDocuments(page, 0, 'ordonnance.pdf', 'suite.jpg');
    await pickFiles(addButtons(page).nth(1), 'Photo galerie', file('a.jpg'));
    await expect(page.getByText('0.20 mo')).toBeVisible();
    // The third card is still empty, and one empty card is enough to keep sending disabled.
    await expect(send(page)).toBeDisabled();
    await pickFiles(addButtons(page).nth(2), 'Prendre une photo', file('IMG.jpg'));

    // The first submission is cut and its message closed. The second goes through with the files
    // already picked.
    disturb({ path: 'submitCI', cut: true, times: 1 });
    await send(page).click();
    await button(page, 'Fermer').click();
    // Counted after the failed try, so that the check at the end sees what the successful one
    // causes: exactly one more request for the list.
    const lists = seen(/pec\/list/).length;
    await send(page).click();
    await expect(page.getByRole('heading', { name: 'Justificatif(s)' })).toBeFocused();
    expect(approval.status).toBe('10');
    // New documents follow those the approval had before, hence the last four. The gallery photo
    // arrives under a name that begins with "file", not as a.jpg, while the camera's keeps its
    // own.
    const sent = approval.documents.slice(-4).map(({ name }) => name);
    expect(sent).toEqual([
      'ordonnance.pdf',
      'suite.jpg',
      expect.stringMatching(/^file/),
      'IMG.jpg',
    ]);

    await button(page, 'J’ai bien compris').click();
    await button(page, 'Pas maintenant').click();
    const card = page.getByRole('button', { name: approval.number });
    await expect(card).toContainText('Documents reçus');
    // Other cards may still lack documents, so the badge is looked for among the buttons beside
    // this card alone.
    await expect(badges(page).and(card.locator('..').getByRole('button'))).toBeHidden();
    expect(seen(/pec\/list/)).toHaveLength(lists + 1);
  });

  test('keeps nothing of a visit that is given up', async ({ page, standIn, seen }) => {
    await pickDocuments(page, 0, 'a.pdf');
    await expect(page.getByText('0.10 mo').first()).toBeVisible();
    await button(page, 'Annuler').click();
    // Declining keeps the member on the page, where Annuler can be pressed again. Confirming is
    // what leaves it.
    await popUp(page).getByText('Non').click();
    await expect(popUp(page)).toBeHidden();
    await button(page, 'Annuler').click();
    await button(page, 'Confirmer').click();
    await expect(badges(page).first()).toBeVisible();
    // The removal at the servers may end after the list is back, so this is polled.
    await expect.poll(() => names(standIn.world)).toEqual([]);

    await badges(page).first().click();
    // With nothing picked, the arrow leaves without a question.
    await arrow(page).click();
    await expect(badges(page).first()).toBeVisible();

    // The phone's own button asks nothing.
    await badges(page).first().click();
    await pickDocuments(page, 0, 'b.pdf');
    await expect(page.getByText('0.10 mo').first()).toBeVisible();
    // The sheet hears it until it is gone.
    await sheetGone(page);
    await page.goBack();
    await expect(badges(page).first()).toBeVisible();
    // The one request comes from the first look at the list. Coming back from a visit that was
    // given up must not ask for it again.
    expect(seen(/pec\/list/)).toHaveLength(1);
  });

  test('takes no more than 30 megabytes, and what was removed is gone', async ({
    page,
    standIn,
    disturb,
    hold,
  }) => {
    test.slow();
    // 29 and 1 make exactly 30, which is still accepted. Adding to another card is then refused at
    // the press of its button, so the limit counts all cards together.
    await pickFiles(addButtons(page).nth(0), 'Documents', file('lourd.pdf', 29), file('b.pdf', 1));
    await expect(page.getByText('30.00 mo')).toBeVisible({ timeout: 60_000 });
    await addButtons(page).last().click();
    await expect(popUp(page)).toContainText('ne doit pas dépasser 30 Mo');
    await popUp(page).getByText('Fermer').click();

    // The deletion stays unanswered until answer() is called. Meanwhile the file is shown as being
    // processed, and a second press on its button must open no question.
    const answer = hold({ path: 'files/delete' });
    await button(page, 'Supprimer lourd.pdf').click();
    await button(page, 'Supprimer').click();
    await expect(page.getByText('en cours de traitement...')).toBeVisible();
    // The servers are at it.
    await button(page, 'Supprimer lourd.pdf').click();
    await expect(popUp(page)).toBeHidden();
    answer();
    await expect(page.getByText('lourd.pdf')).toBeHidden();

    // The upload takes a second longer, so that the member can try to leave and then remove the
    // file around the time it arrives. Neither may leave a copy behind at the servers.
    disturb({ path: 'files/add', delay: 1000, times: 1 });
    await pickDocuments(page, 1, 'erreur.pdf');
    await arrow(page).or(button(page, 'Annuler')).click();
    await popUp(page).getByText('Non').click();
    await button(page, 'Supprimer erreur.pdf').click();
    await button(page, 'Supprimer').click();
    await expect(page.getByText('erreur.pdf')).toHaveCount(0);
    await expect.poll(() => names(standIn.world)).toEqual(['b.pdf']);
  });

  test('gets a file that was lost on its way at the second try', async ({ page, disturb }) => {
    disturb({ path: 'files/add', cut: true, times: 1 });
    await pickDocuments(page, 0, 'a.pdf');
    await expect(popUp(page)).toContainText('Echec de téléchargement du fichier a.pdf');
    // Trying again sends the same file: it is not picked a second time.
    await button(page, 'Réssayer').click();
    await expect(page.getByText('0.10 mo').first()).toBeVisible();
  });
});

test('a claim gets its documents from the page that is opened by its id', async ({
  page,
  open,
  standIn,
  disturb,
}) => {
  const claim = claimOf(standIn.world);
  await open('repaymentMissingDocs', { member, data: { numeroDeclaration: claim.number } });
  // The name shown is the first ten characters of the file's name with .jpg behind them:
  // IMG_202403.jpg here, and photo.jpg.jpg for photo.jpg, which has nine.
  await pickFiles(addButtons(page).nth(0), 'Prendre une photo', file('IMG_20240315_150709.jpg'));
  await expect(page.getByText('IMG_202403.jpg')).toBeVisible();
  await pickDocuments(page, 1, 'photo.jpg');
  await expect(page.getByText('photo.jpg.jpg')).toBeVisible();
  await pickFiles(addButtons(page).nth(2), 'Photo galerie', file('a.jpg'));

  // The deletion fails, so the photo stays and still counts among the three documents checked at
  // the end.
  disturb({ path: 'files/delete', status: 500, times: 1 });
  await button(page, 'Supprimer photo.jpg.jpg').click();
  await button(page, 'Supprimer').click();
  await expect(popUp(page)).toContainText('Echec de la supréssion');
  await popUp(page).getByText('Fermer').click();

  disturb({ path: 'submitCI', status: 500, times: 1 });
  await send(page).click();
  await expect(popUp(page)).toContainText("Echec d'envoie");
  await button(page, 'Réssayer').click();
  await send(page).click();
  await expect(page.getByRole('heading', { name: 'Justificatif(s)' })).toBeVisible();
  expect(claim.status).toBe('CR');
  // The claim may hold older documents, so those marked as complement are counted: one for each
  // card.
  expect(claim.documents.filter(({ complement }) => complement)).toHaveLength(3);
});
