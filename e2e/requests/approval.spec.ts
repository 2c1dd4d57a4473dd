import type { Page } from '@playwright/test';
import { button, expect, field, heading, popUp, quietHome, test } from '../setup/fixtures.ts';
import { pickDocuments } from '../setup/pickFiles.ts';
import { closeBubbles, yesterday } from '../setup/requests.ts';

const cards = (page: Page) => page.getByRole('button', { name: /Référence/ });
const newApproval = (page: Page) => button(page, 'Nouvelle prise en charge');

async function chooseBenifit(page: Page) {
  await page.getByRole('radio', { name: 'Lina Bennani' }).click();
  // Waits for the sheet of the chosen person, because "Continuer" is tapped inside it and not on
  // the page below.
  await expect(page.getByRole('dialog')).toContainText('Né : 10/06/2012');
  await page.getByRole('dialog').getByText('Continuer', { exact: true }).click();
}

async function fillDetails(page: Page) {
  await expect(heading(page, 'Formulaire à remplir')).toBeVisible();
  await field(page, 'Numéro de téléphone').fill('06 12 34 56 78');
  await field(page, 'Nom du médecin').fill('Dr Mohammed Benchekroun');
  await field(page, 'Date de la consultation').fill(yesterday.format('DD-MM-YYYY'));
  await page.getByRole('button', { name: /^Type de prestataire/ }).click();
  await page.getByRole('radio', { name: 'Centre de radiologie' }).click();
  // Choosing the provider moves the focus on to the amount. The keyboard types into whatever has
  // the focus, so typing must wait for this.
  await expect(field(page, 'Frais estimés')).toBeFocused();
  await page.keyboard.type('150,5');
  await button(page, 'Continuer').click();
  // Ends on the next step, which `addDocuments` needs to be open.
  await expect(heading(page, 'pièces à fournir')).toBeVisible();
}

/**
 * The position names the kind of document: 0 is the prescription, 1 the quote and 2 the identity
 * card. Only the first gets two files here.
 */
async function addDocuments(page: Page) {
  await pickDocuments(page, 0, 'ordonnance.pdf', 'suite.pdf');
  await pickDocuments(page, 1, 'devis.pdf');
  await pickDocuments(page, 2, 'cin.jpg');
}

/** "Enregistrer et envoyer" opens the recap, which sends. */
async function openRecap(page: Page) {
  await button(page, 'Enregister et envoyer').click();
  await expect(page.getByRole('dialog')).toContainText('Récapitulatif de votre demande');
}

test.beforeEach(async ({ page, open, standIn, disturb }) => {
  // Comes before `open`, so that it is in place when the app starts.
  await closeBubbles(page);
  quietHome({ standIn, disturb });
  await open('Home', { member: '0600000001' });
  await page.getByRole('tab', { name: 'Prises en charge' }).click();
  await newApproval(page).click();
});

test('a prior approval is asked for, and shows up in the list', async ({ page, standIn, seen }) => {
  await chooseBenifit(page);
  await expect(button(page, 'Continuer')).toBeDisabled();
  await fillDetails(page);
  await expect(button(page, 'Enregister et envoyer')).toBeDisabled();
  await addDocuments(page);

  await openRecap(page);
  const recap = page.getByRole('dialog');
  // The recap shortens the doctor to 14 characters and three dots, and shows the amount typed as
  // 150,5 with a point.
  for (const text of ['Lina Bennani', 'Dr Mohammed Be...', '150.5 DH', '1. ordonnance.pdf']) {
    await expect(recap).toContainText(text);
  }
  // No document of another kind was added, so its heading must not appear empty.
  await expect(recap).not.toContainText('Autres');
  await recap.getByText('Retour').click();
  // Going back from the recap must leave the documents in place, or it could not be opened a
  // second time.
  await openRecap(page);
  await recap.getByText('Confirmer').dblclick();
  await expect(heading(page, 'Demande envoyée avec succès !')).toBeVisible();

  const [approval] = standIn.world.priorApprovals.of(standIn.world.members.get('1001')!);
  // The list below knows it, too.
  await expect(page.getByText(approval!.number).filter({ visible: true })).toBeVisible();
  // The spaces are gone from the phone number, the date has slashes where the form has dashes, and
  // the amount is a number. The list has a single entry, so the double click sent one request.
  expect(seen(/creerPEC/).map(({ body }) => body)).toMatchObject([
    {
      telephone: '0612345678',
      dateConsultation: yesterday.format('DD/MM/YYYY'),
      typePrestataire: 12,
      montantEnregistre: 150.5,
    },
  ]);
  expect(approval!.documents.map(({ name, kind }) => [name, kind])).toEqual([
    ['ordonnance.pdf', 'Prescription Médicale'],
    ['suite.pdf', 'Prescription Médicale'],
    ['devis.pdf', 'Devis'],
    ['cin.jpg', 'CIN Assuré'],
  ]);

  await button(page, 'J’ai compris').click();
  await page.getByText('Pas maintenant').click();
  await expect(cards(page).filter({ hasText: approval!.number })).toBeVisible();
});

test('a request that fails keeps everything, and goes out once', async ({
  page,
  seen,
  disturb,
  hold,
}) => {
  await chooseBenifit(page);
  await fillDetails(page);
  await addDocuments(page);
  await openRecap(page);
  // Only the first attempt is cut; the one after it is held back instead, and then gets through.
  disturb({ path: 'creerPEC', cut: true, times: 1 });
  await page.getByText('Confirmer').click();
  await button(page, 'Fermer').click();
  await expect(page.getByText('suite.pdf')).toBeVisible();

  await openRecap(page);
  const answer = hold({ path: 'creerPEC' });
  await page.getByText('Confirmer').dblclick();
  // Nobody leaves while it is on its way.
  await expect(page.getByLabel('en cours de traitement...')).toBeVisible();
  // The way back is tried while the request is held. The success page can only follow if the app
  // stayed.
  await page.goBack();
  answer();
  await expect(heading(page, 'Demande envoyée avec succès !')).toBeVisible();
  const codes = seen(/creerPEC/).map(
    ({ body }) => (body as { operationCode: string }).operationCode,
  );
  // The cut attempt and the held one make two; neither the double click nor the way back may add a
  // third.
  expect(codes).toHaveLength(2);
  // The retry carries the code of the first attempt, so both can be recognised as the same
  // request.
  expect(new Set(codes).size).toBe(1);
});

test('details that are wrong are marked, and kept on the way back', async ({ page }) => {
  await chooseBenifit(page);
  await fillDetails(page);
  await button(page, 'Retour').click();
  // On a small screen the first field scrolls out of sight while the last one is filled in, which
  // the jump back to it depends on.
  await page.setViewportSize({ width: 360, height: 640 });
  await field(page, 'Numéro de téléphone').fill('0812345678');
  await field(page, 'Date de la consultation').fill('31-02');
  await field(page, 'Frais estimés').fill('1 500');
  // The space turns into a point, so an amount meant as 1500 now reads 1.500. The form asks for
  // the exact amount and does not choose between 1500 and 1.5.
  await expect(field(page, 'Frais estimés')).toHaveValue('1.500');
  await expect(field(page, 'Numéro de téléphone')).not.toBeInViewport();
  await button(page, 'Continuer').click();
  // Phone, date and amount are marked; the doctor's name is still right.
  await expect(page.locator('[aria-invalid=true]')).toHaveCount(3);
  await expect(page.getByText('Saisissez le montant exact')).toBeVisible();
  // "Continuer" has to bring the first wrong field into view, or the member would see no reason
  // for staying on the page.
  await expect(field(page, 'Numéro de téléphone')).toBeInViewport();

  await button(page, 'Retour').click();
  await page.getByRole('radio', { name: 'Adam Bennani' }).click();
  await page.getByRole('dialog').getByText('Continuer', { exact: true }).click();
  await expect(page.getByTestId('create_pec_form_benefit')).toContainText('Adam Bennani');
  // Another beneficiary replaces the first one, but the details already typed stay.
  await expect(field(page, 'Nom du médecin')).toHaveValue('Dr Mohammed Benchekroun');
});

test('a request can be given up at any step', async ({ page, standIn }) => {
  // Without a choice the arrow leaves; with one, the choice goes first.
  await expect(page.getByRole('radio', { name: 'Lina Bennani' })).toBeVisible();
  await expect(button(page, 'Annuler')).toBeHidden();
  await page.getByRole('radio', { name: 'Lina Bennani' }).click();
  await page.getByRole('dialog').press('Escape');
  await expect(button(page, 'Annuler')).toBeVisible();
  await button(page, 'Retour').click();
  // The first "Retour" only takes the choice away, and the second one leaves the request.
  await expect(page.getByRole('radio', { name: 'Lina Bennani' })).not.toBeChecked();
  await button(page, 'Retour').click();
  await newApproval(page).click();

  await chooseBenifit(page);
  await fillDetails(page);
  await pickDocuments(page, 0, 'ordonnance.pdf');
  await expect(page.getByText('ordonnance.pdf')).toBeVisible();
  await button(page, 'Annuler').click();
  // "Non" has to keep the step and its document as they were.
  await popUp(page).getByText('Non', { exact: true }).click();
  await expect(page.getByText('ordonnance.pdf')).toBeVisible();
  await button(page, 'Annuler').click();
  await popUp(page).getByText('Confirmer', { exact: true }).click();
  await expect(heading(page, 'pièces à fournir')).toBeHidden();
  await expect(newApproval(page)).toBeVisible();
  // The file was already uploaded when it was picked, so giving up must also remove it from the
  // server. That may happen a moment after the page has changed, hence the polling.
  await expect.poll(() => standIn.world.documents.size).toBe(0);

  // The phone's own button asks nothing.
  await newApproval(page).click();
  await chooseBenifit(page);
  // A sheet that still closes would take it.
  await expect(page.getByRole('dialog', { includeHidden: true })).toHaveCount(0);
  await page.goBack();
  await expect(newApproval(page)).toBeVisible();
});

test('without its form nothing can be asked for', async ({ page, disturb }) => {
  // The form was loaded for the request started before the test. Leaving it first lets the
  // disturbance meet the next loading.
  await button(page, 'Retour').click();
  disturb({ path: 'formPEC', cut: true, times: 1 });
  await newApproval(page).click();
  await button(page, 'Fermer').click();
  await expect(page.getByText('Vos bénéficiaires')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Lina Bennani' })).toBeHidden();
  // Five seconds are enough to see the loading and to leave in the middle of it.
  disturb({ path: 'formPEC', delay: 5000, times: 1 });
  await button(page, 'Retour').click();
  await newApproval(page).click();
  await expect(page.getByLabel('en cours de traitement...')).toBeVisible();
  await button(page, 'Retour').click();
  await expect(newApproval(page)).toBeVisible();
});
