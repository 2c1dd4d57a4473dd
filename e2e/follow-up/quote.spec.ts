import type { Page } from '@playwright/test';
import type { World } from '../../stand-in/world';
import { button, expect, openList, quietHome, tab, test } from '../setup/fixtures.ts';
import { addButtons, file, pickFiles } from '../setup/pickFiles.ts';

const member = '0600000001';

/**
 * Folders of other kinds can share a status, CI_C for one, so the kind is compared too.
 */
const quoteOf = (world: World, status: string) =>
  world.folders
    .of(world.members.get('1001')!)
    .find((folder) => folder.kind === 'DEVIS' && folder.status === status)!;

const arrow = (page: Page) => button(page, 'Retour');

test.beforeEach(quietHome);

test('a granted quote says what is granted, and opens its letter and its documents', async ({
  page,
  open,
  standIn,
  disturb,
  seen,
}) => {
  const { number } = quoteOf(standIn.world, 'AC');
  await open('Home', { member });
  await openList(page, 'Devis');
  // Without exact, the name would also match any longer label that contains it.
  await page.getByRole('radio', { name: 'Accordé', exact: true }).click();
  await page.getByText(number).click();
  await tab(page, 'Documents').click();
  disturb({ path: 'zazidoriv/documents', cut: true, times: 1 });
  const document = page.getByRole('button', { name: /^Document 2/ });
  await document.click();
  await button(page, 'Fermer').click();
  // Waited for before the click, or the window could open unnoticed.
  let opening = page.waitForEvent('popup');
  await document.dblclick();
  await opening;
  // The cut request and a single one for the double click make two.
  expect(seen(/zazidoriv\/documents/)).toHaveLength(2);

  await tab(page, 'Statut').click();
  await expect(page.getByText('valable 3 mois')).toBeVisible();
  // Folding the section hides its details, while the total stays in sight.
  await button(page, 'Prestations consommées').click();
  await expect(page.getByText('Taux de remboursement')).toBeHidden();
  await expect(page.getByText('Total montant accordé')).toBeVisible();
  opening = page.waitForEvent('popup');
  await button(page, 'Télécharger').click();
  await opening;
  // The survey that follows.
  await button(page, 'Pas maintenant').click();
});

test('the documents that the insurer asks for are sent from the page of the quote', async ({
  page,
  open,
  standIn,
  disturb,
  seen,
}) => {
  const quote = quoteOf(standIn.world, 'CI_C');
  await open('Home', { member });
  await tab(page, 'Devis').click();
  await page.getByText(quote.number).click();
  await button(page, 'Joindre les documents manquants').dblclick();
  // The 10 MB file is refused by itself: a.pdf, picked along with it, is kept and is the first
  // name sent below.
  await pickFiles(addButtons(page).nth(0), 'Documents', file('a.pdf'), file('gros.pdf', 10));
  await expect(page.getByText('Ce fichier ne peut pas être téléchargé.')).toBeVisible();
  await button(page, 'Fermer').click();
  // At each turn at least one card is still empty: cards 1 and 2 at first, then card 2. Waiting
  // for the file's name makes sure that the next look at Envoyer comes after the upload shows.
  for (const card of [1, 2]) {
    await expect(button(page, 'Envoyer')).toBeDisabled();
    await pickFiles(addButtons(page).nth(card), 'Documents', file(`piece${card}.pdf`));
    await expect(page.getByText(`piece${card}.pdf`)).toBeVisible();
  }
  const lists = seen(/declarationsParType/).length;
  // After the cut, Envoyer asks for confirmation again, and the files need not be picked anew.
  disturb({ path: 'devis/missing/docs', cut: true, times: 1 });
  await button(page, 'Envoyer').click();
  await button(page, 'Confirmer').click();
  await button(page, 'Fermer').click();
  await button(page, 'Envoyer').click();
  await button(page, 'Confirmer').click();
  await expect(page.getByText('Documents envoyés !')).toBeVisible();
  // The quote had two documents before, so the new ones begin at index 2.
  const sent = quote.documents.slice(2).map(({ name }) => name);
  expect(sent).toEqual(['a.pdf', 'piece1.pdf', 'piece2.pdf']);

  await button(page, 'Terminer').click();
  await button(page, 'Pas maintenant').click();
  await expect(page.getByText('Les informations complémentaires')).toBeVisible();
  await expect(tab(page, 'Statut')).toHaveAttribute('aria-selected', 'true');
  await arrow(page).click();
  // The request may leave a little after the click on the arrow, hence the poll.
  await expect.poll(() => seen(/declarationsParType/).length).toBe(lists + 1);
});
