/*
 * Deposits a complementary claim: choose the person, describe the care, join the documents, check
 * the recap and send. Before a test begins, the list of claims is opened and a new claim started,
 * and `startClaim` does the latter again for tests that leave it. They check the claim that is
 * stored and the request that was sent, then what happens on a failure, with files that are too
 * large and on giving up.
 */
import type { Page } from '@playwright/test';
import { button, expect, field, heading, popUp, quietHome, tab, test } from '../setup/fixtures.ts';
import { file, pickFiles } from '../setup/pickFiles.ts';
import { chooseBenifit, fillCare, yesterday } from '../setup/requests.ts';

const documents = (page: Page) => heading(page, 'Ajout des documents');
const pick = (page: Page, ...picked: ReturnType<typeof file>[]) =>
  pickFiles(button(page, 'Joindre'), 'Documents', ...picked);

/** The claims of the member, and the way to a new one. */
const list = (page: Page) => button(page, "Plus d'actions");

async function startClaim(page: Page) {
  await list(page).click();
  await button(page, 'Déposer un dossier AMC').click();
}

async function openRecap(page: Page) {
  await button(page, 'Continuer').click();
  await expect(page.getByRole('dialog')).toContainText('Récapitulatif de votre demande');
}

test.beforeEach(async ({ page, open, standIn, disturb }) => {
  quietHome({ standIn, disturb });
  // Has to be set before the app opens, because the app reads it from the storage of the page.
  await page.addInitScript(() => localStorage.setItem('amcDashboard', 'SEEN'));
  await open('amcHome', { member: '0600000002' });
  await tab(page, 'Mes dossiers').click();
  await startClaim(page);
});

test('a complementary claim is deposited, and shows up in the list', async ({
  page,
  standIn,
  seen,
}) => {
  await chooseBenifit(page, 'Inès Alaoui');
  // A grey button shows what is missing.
  await button(page, 'Continuer').click();
  // The button can be tapped although the form is empty, and marks the three fields that are
  // missing.
  await expect(page.getByText('Ce champ est obligatoire')).toHaveCount(3);
  await fillCare(page, 'Frais engagés (MAD)');

  await expect(documents(page)).toBeVisible();
  // Unlike the step before, this one keeps the button disabled until there is a document.
  await expect(button(page, 'Continuer')).toBeDisabled();
  await pick(page, file('feuille.pdf'), file('facture.jpg'));
  await expect(page.getByText('facture.jpg')).toBeVisible();
  await openRecap(page);
  const recap = page.getByRole('dialog');
  // The doctor's name is cut after 22 characters, and the documents are numbered in the order they
  // were picked.
  for (const text of [
    'Inès Alaoui',
    'Dentaire',
    '150.5 DH',
    'Dr Mohammed Amine Benc...',
    'Documents joints (2)',
    '2. facture.jpg',
  ]) {
    await expect(recap).toContainText(text);
  }
  await recap.getByRole('button', { name: 'Retour' }).click();
  await openRecap(page);
  await button(page, 'Confirmer').dblclick();
  await expect(heading(page, 'Demande envoyée avec succès !')).toBeVisible();

  const { members, folders } = standIn.world;
  const [claim] = folders.of(members.get('1002')!);
  // The list below knows it, too.
  await expect(page.getByText(claim!.number).filter({ visible: true })).toBeVisible();
  expect(claim!.documents.map(({ name }) => name)).toEqual(['feuille.pdf', 'facture.jpg']);
  // The documents go out as the identifiers they got when uploaded, in the order of the recap. The
  // amount is sent as text, with a point. One entry means that the double click deposited one
  // claim.
  expect(seen(/zazidoriv\/amc$/).map(({ body }) => body)).toEqual([
    {
      beneficiaryNumber: claim!.beneficiary.beneficiaryNumber,
      doctor: 'Dr Mohammed Amine Benchekroun',
      type: 'DENTAL',
      consultationDate: yesterday.format('DD/MM/YYYY'),
      engagedFees: '150.5',
      documents: claim!.documents.map(({ id }) => id),
    },
  ]);

  await button(page, 'OK').click();
  await page.getByText('Pas maintenant').click();
  await expect(page.getByRole('button', { name: new RegExp(claim!.number) })).toBeVisible();
});

test('a claim that fails keeps everything, and goes out once', async ({
  page,
  seen,
  disturb,
  hold,
}) => {
  await chooseBenifit(page, 'Karim Alaoui');
  await fillCare(page, 'Frais engagés (MAD)');
  await pick(page, file('feuille.pdf'));
  await openRecap(page);
  disturb({ path: 'zazidoriv/amc', cut: true, times: 1 });
  await button(page, 'Confirmer').click();
  await button(page, 'Fermer').click();
  await expect(page.getByText('feuille.pdf')).toBeVisible();
  // Goes one step back after the failure to see that the details were kept as well as the
  // document.
  await button(page, 'Retour').click();
  await expect(field(page, 'Frais engagés (MAD)')).toHaveValue('150.5');
  await button(page, 'Continuer').click();

  await openRecap(page);
  const answer = hold({ path: 'zazidoriv/amc' });
  await button(page, 'Confirmer').dblclick();
  // Nobody leaves while it is on its way.
  await expect(page.getByLabel('en cours de traitement...')).toBeVisible();
  // The request is still held here, so going back must have no effect; otherwise the success page
  // would not appear.
  await page.goBack();
  answer();
  await expect(heading(page, 'Demande envoyée avec succès !')).toBeVisible();
  // The first attempt that was cut and the one that got through; the second click adds none.
  expect(seen(/zazidoriv\/amc$/)).toHaveLength(2);
});

test('its documents have to stay below ten megabytes', async ({ page }) => {
  await chooseBenifit(page, 'Karim Alaoui');
  await fillCare(page, 'Frais engagés (MAD)');
  // The files are added up one by one: 6 and 4 make 10, which is not below ten, so `facture.pdf`
  // is refused. The 3 of the next file still fit, which gives 9.
  await pick(page, file('feuille.pdf', 6), file('facture.pdf', 4), file('ordonnance.pdf', 3));
  await expect(popUp(page)).toContainText('La taille totale des documents joints');
  await button(page, 'Fermer').click();
  await expect(page.getByText('Taille totale : 9.00 mo')).toBeVisible();

  for (const name of ['feuille.pdf', 'ordonnance.pdf']) {
    // Checked before each removal: one remaining document is enough to go on, and only the removal
    // of the last disables the button.
    await expect(button(page, 'Continuer')).toBeEnabled();
    await button(page, `Supprimer ${name}`).click();
    await popUp(page).getByText('Supprimer', { exact: true }).click();
    await expect(page.getByText(name)).toBeHidden();
  }
  await expect(button(page, 'Continuer')).toBeDisabled();
});

test('a claim can be given up at any step', async ({ page }) => {
  // Nothing would be lost yet.
  await button(page, 'Annuler').click();
  await startClaim(page);

  // The arrow takes the choice back before it leaves.
  await page.getByRole('radio', { name: 'Inès Alaoui' }).click();
  await page.getByRole('dialog').press('Escape');
  await button(page, 'Retour').click();
  // The first "Retour" stays on the step and clears the person; the second returns to the list.
  await expect(page.getByRole('radio', { name: 'Inès Alaoui' })).not.toBeChecked();
  await button(page, 'Retour').click();
  await startClaim(page);

  await chooseBenifit(page, 'Inès Alaoui');
  await fillCare(page, 'Frais engagés (MAD)');
  await button(page, 'Annuler').click();
  await popUp(page).getByText('Non', { exact: true }).click();
  await expect(documents(page)).toBeVisible();
  await button(page, 'Annuler').click();
  // In this pop-up "Annuler" confirms giving up the claim, while "Non" goes on with it.
  await popUp(page).getByText('Annuler', { exact: true }).click();
  await expect(list(page)).toBeVisible();

  // The phone's own button asks nothing.
  await startClaim(page);
  await chooseBenifit(page, 'Inès Alaoui');
  // Also counts sheets that are hidden, so the test goes on only when the sheet has left the page.
  // Until then it would take the way back for itself.
  await expect(page.getByRole('dialog', { includeHidden: true })).toHaveCount(0);
  await page.goBack();
  await expect(list(page)).toBeVisible();
});
