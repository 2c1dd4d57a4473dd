import type { Page } from '@playwright/test';
import type { World } from '../../stand-in/world';
import { button, expect, popUp, quietHome, tab, test } from '../setup/fixtures.ts';
import { pickDocuments } from '../setup/pickFiles.ts';

const member = '0600000001';

/**
 * Gives the first approval of the member with this status. Call it before the test changes the
 * status, and keep the result.
 */
const approvalOf = (world: World, status: string) =>
  world.priorApprovals.of(world.members.get('1001')!).find((one) => one.status === status)!;

const arrow = (page: Page) => button(page, 'Retour');

test.beforeEach(quietHome);

test('a granted request shows what its list shows, its letter and its documents', async ({
  page,
  open,
  standIn,
  disturb,
  seen,
}) => {
  const { number } = approvalOf(standIn.world, '5');
  await open('Home', { member });
  await tab(page, 'Prises en charge').click();
  await page.getByText(number).click();
  // The amount stands beside its label, so the check is made on the element around both.
  const amount = page.getByText('Montant accordé', { exact: true }).locator('..');
  await expect(amount).toContainText('800 DH');

  // Cuts the first download. After the message is closed, the button must work again.
  disturb({ path: 'correspondance-letter', cut: true, times: 1 });
  await button(page, 'Télécharger').click();
  await button(page, 'Fermer').click();
  // The wait begins before the click, since a window that opened earlier would be missed.
  let opening = page.waitForEvent('popup');
  await button(page, 'Télécharger').dblclick();
  await opening;
  // One request was cut and one came from the double click. A third would mean that the second
  // click was not held back.
  expect(seen(/correspondance-letter/)).toHaveLength(2);
  // The survey that follows.
  await button(page, 'Pas maintenant').click();

  await tab(page, 'Documents').click();
  opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: /^ordonnance du médecin.pdf/ }).click();
  await opening;
});

test('who comes to cancel does so at once, and the page and its list know it', async ({
  page,
  open,
  standIn,
  seen,
}) => {
  const approval = approvalOf(standIn.world, '2');
  await open('Home', { member });
  await tab(page, 'Prises en charge').click();
  // The locator is resolved anew at each use, so it also finds the card once the list has been
  // left and shown again.
  const card = page.getByRole('button', { name: new RegExp(approval.number) });
  // The menu button is not inside the card's button but beside it, hence the step up to the
  // parent.
  await card.locator('..').getByRole('button', { name: "Plus d'actions" }).click();
  await button(page, 'Annuler ma prise en charge').click();
  await expect(button(page, 'Je valide l’annulation')).toBeVisible();

  // Who thinks better of it reads the request, and can still cancel it.
  await page.goBack();
  await button(page, 'Annuler ma prise en charge').click();
  await page.getByRole('textbox', { name: 'Autre/Rajouter Motif' }).fill('Plus besoin');
  // The first two reasons are ticked in addition to the one that was typed.
  for (const position of [0, 1]) await page.getByRole('checkbox').nth(position).click();
  // Taken before the cancellation, so that going back to the list must account for exactly one new
  // request.
  const lists = seen(/pec\/list/).length;
  await button(page, 'Je valide l’annulation').click();
  await popUp(page).getByText('Confirmer').click();
  await button(page, 'J’ai compris').click();
  await button(page, 'Pas maintenant').click();
  await expect(page.getByText('suite à votre demande')).toBeVisible();
  await expect(button(page, 'Annuler ma prise en charge')).toBeHidden();

  await arrow(page).click();
  await expect(card).toContainText('Annulée');
  expect(seen(/pec\/list/)).toHaveLength(lists + 1);
});

test('a notification leads to the request, and from there to what it lacks', async ({
  page,
  open,
  standIn,
}) => {
  const { number } = approvalOf(standIn.world, '7');
  // The page is opened with the number alone, without passing through the list.
  await open('DetailPEC', { data: { numeroDeclaration: number }, member });
  await expect(page.getByText('Compte rendu opératoire')).toBeVisible();
  await button(page, 'Commencer le téléchargement').click();
  // Each of the three cards gets its own file, from piece0.pdf to piece2.pdf. The last one is
  // looked for on the Documents tab afterwards, which shows that the page knows what was just
  // sent.
  for (const card of [0, 1, 2]) await pickDocuments(page, card, `piece${card}.pdf`);
  await button(page, 'Envoyer').click();
  await button(page, 'J’ai bien compris').click();
  await expect(page.getByText('Les documents complémentaires reçus sont à l')).toBeVisible();
  await tab(page, 'Documents').click();
  await expect(page.getByText('piece2.pdf')).toBeVisible();
});
