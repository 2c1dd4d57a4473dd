import type { Page } from '@playwright/test';
import type { World } from '../../stand-in/world';
import { button, expect, quietHome, tab, test } from '../setup/fixtures.ts';
import { pickDocuments } from '../setup/pickFiles.ts';

const member = '0600000001';

const claimsOf = (world: World) =>
  world.folders.of(world.members.get('1001')!).filter(({ kind }) => kind === 'FACTURE');

/**
 * Takes the first claim with that status. The exclamation mark merely quiets the type checker: if
 * no claim has it, the test breaks where the result is used.
 */
const claimOf = (world: World, status: string) =>
  claimsOf(world).find((claim) => claim.status === status)!;

const arrow = (page: Page) => button(page, 'Retour');

test.beforeEach(quietHome);

test('a paid claim shows what was paid, and its statement once it has really come', async ({
  page,
  open,
  standIn,
  disturb,
  seen,
}) => {
  const { number } = claimOf(standIn.world, 'RE');
  await open('detailDossier', { data: { numeroDeclaration: number }, member });
  await expect(page.getByText('Virement en cours d’exécution')).toBeVisible();

  const services = button(page, 'Prestations consommées');
  await expect(page.getByText('Base Remb.')).toBeHidden();
  await services.click();
  await expect(page.getByText('Base Remb.').first()).toBeVisible();
  // Going to another tab and back folds the services up again.
  await tab(page, 'Documents').click();
  await tab(page, 'Statut').click();
  await expect(services).toHaveAttribute('aria-expanded', 'false');

  // The listener is in place before the first press, so even a window that opens empty and closes
  // again would be noted when the download is cut.
  const opened: string[] = [];
  page.on('popup', (popup) => opened.push(popup.url()));
  disturb({ path: 'decompte', cut: true, times: 1 });
  await button(page, 'Télécharger').click();
  await button(page, 'Fermer').click();
  expect(opened).toEqual([]);

  // The wait has to begin before the press, or the window could open before anyone listens.
  const opening = page.waitForEvent('popup');
  await button(page, 'Télécharger').dblclick();
  await opening;
  // One request was cut and one came from the double press; a third would mean that both presses
  // were taken.
  expect(seen(/decompte/)).toHaveLength(2);
  await expect(page.getByText(number)).toBeVisible();
});

test('a document opens even for a member who has gone back meanwhile', async ({
  page,
  open,
  standIn,
  disturb,
}) => {
  // The delay leaves time to go back to the list before the document arrives.
  disturb({ path: 'zazidoriv/documents', delay: 1000 });
  await open('Home', { member });
  await tab(page, 'Remboursements').click();
  await page.getByText(claimOf(standIn.world, 'ET').number).click();
  await tab(page, 'Documents').click();
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: /^Document 1/ }).click();
  // The head can be used while the rest waits.
  await arrow(page).click();
  await expect(tab(page, 'Remboursements')).toBeVisible();
  await opening;
});

test('the documents that the insurer asks for are sent from the page of the claim', async ({
  page,
  open,
  standIn,
  seen,
}) => {
  const { status, issuer, motifs } = claimOf(standIn.world, 'CI_C');
  const [newest, ...claims] = claimsOf(standIn.world);
  // Index 8 after the newest is the tenth claim of the member. It takes over the state of a claim
  // with missing documents, so that the member has to scroll to reach it. This must happen before
  // the page is opened, or the list would be loaded with the old state.
  const claim = Object.assign(claims[8]!, { status, issuer, motifs });
  await open('Home', { member });
  await tab(page, 'Remboursements').click();
  await expect(page.getByText(newest!.number)).toBeVisible();
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    // A browser draws no further cards while the wheel keeps turning.
    await expect(page.getByText(claim.number)).toBeVisible({ timeout: 3000 });
  }).toPass();
  await page.getByText(claim.number).click();
  await button(page, 'Rajouter les documents manquants').dblclick();
  await expect(button(page, 'Envoyer')).toBeInViewport();

  for (const card of [0, 1, 2]) {
    // Checked before each of the three picks: with none, one or two files the button stays
    // disabled, and the click on it after the loop waits until it is enabled.
    await expect(button(page, 'Envoyer')).toBeDisabled();
    await pickDocuments(page, card, `piece${card}.pdf`);
    await expect(page.getByText(`piece${card}.pdf`)).toBeVisible();
  }
  // What is picked stays, whatever the member looks at meanwhile.
  await tab(page, 'Statut').click();
  await tab(page, 'Documents').click();
  const lists = () => seen(/declarationsParType/).length;
  // Counted before sending, so that the one list request more can be put down to the sending.
  const before = lists();
  await button(page, 'Envoyer').click();
  await button(page, 'Confirmer').click();
  await expect(page.getByText('Documents envoyés !')).toBeVisible();
  // Whichever way the member goes back from here.
  await expect.poll(lists).toBe(before + 1);
  // The last three documents, in the order of their cards.
  expect(claim.documents.slice(-3).map(({ name }) => name)).toEqual([
    'piece0.pdf',
    'piece1.pdf',
    'piece2.pdf',
  ]);

  await button(page, 'Terminer').click();
  await button(page, 'Pas maintenant').click();
  await expect(page.getByText('Complément d’information reçus')).toBeVisible();
  // The documents were sent from the other tab, but the member ends on the state of the claim,
  // where the change can be read.
  await expect(tab(page, 'Statut')).toHaveAttribute('aria-selected', 'true');
  await arrow(page).click();
  // The list begins anew, and does not run to its end once more.
  await expect(page.getByText(newest!.number)).toBeInViewport();
  await page.waitForTimeout(500);
  // Counted again after the pause: going back uses the list that was already renewed.
  expect(lists()).toBe(before + 1);
});

test('a claim that can not be loaded leaves the way back', async ({ page, open, disturb }) => {
  await open('Home', { member });
  await tab(page, 'Remboursements').click();
  // The status reports success but the body is a web page and not a claim. It has to be treated
  // like a failed load.
  disturb({ path: 'detail', status: 200, body: '<html></html>' });
  await page
    .getByRole('button', { name: /Référence/ })
    .first()
    .click();
  await button(page, 'OK').click();
  await tab(page, 'Documents').click();
  await expect(page.getByText('Pièces justificatives')).toBeHidden();
  await arrow(page).click();
  await expect(tab(page, 'Remboursements')).toBeVisible();
});
