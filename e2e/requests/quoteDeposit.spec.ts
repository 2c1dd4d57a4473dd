import type { Page } from '@playwright/test';
import { button, expect, field, heading, popUp, quietHome, tab, test } from '../setup/fixtures.ts';
import { file, pickDocuments, pickFiles } from '../setup/pickFiles.ts';
import { chooseBenifit, fillCare, yesterday } from '../setup/requests.ts';

const doctor = (page: Page) => field(page, 'Nom du médecin traitant');
const recap = (page: Page) => heading(page, 'Récapitulatif de votre demande de devis');
/** What the recap says of beneficiary and care. */
const values = (page: Page) => page.getByTestId(/^devis_deposit_recap_\w+_value$/);
const pencil = (page: Page, card: string) => button(page, `Modifier ${card}`);
const saved = (page: Page) => page.getByText('Modification effectuée !');
const saveButton = (page: Page) => button(page, 'Sauvegarder la modification');

/** From the list, past what has to be known. */
async function startQuote(page: Page) {
  await button(page, 'Déposer un devis').click();
  // A tap anywhere closes it.
  await page.getByText('Les demandes de prise en charge ne doivent pas').click();
  await expect(popUp(page)).toBeHidden();
}

/**
 * Takes the short way to the recap, without the third document. It has to start where `startQuote`
 * ends, and the tests below count on its values, such as `Lina Bennani` and `devis.pdf`.
 */
async function fillAll(page: Page) {
  await chooseBenifit(page, 'Lina Bennani');
  await fillCare(page, 'Montant de devis');
  await pickDocuments(page, 0, 'ordonnance.pdf');
  await pickDocuments(page, 1, 'devis.pdf');
  await button(page, 'Soumettre').click();
  await expect(recap(page)).toBeVisible();
}

test.beforeEach(async ({ page, open, standIn, disturb }) => {
  // Comes before `open`, so that the failing survey call and the missing sensor are in place when
  // the app starts.
  quietHome({ standIn, disturb });
  await open('Home', { member: '0600000001' });
  await tab(page, 'Devis').click();
  await startQuote(page);
});

test('a quote is deposited, and shows up in the list', async ({ page, standIn, seen }) => {
  await chooseBenifit(page, 'Lina Bennani');
  await fillCare(page, 'Montant de devis');
  // The third document may stay away, the second one may not.
  await pickDocuments(page, 2, 'radio.jpg');
  await pickDocuments(page, 0, 'ordonnance.pdf', 'suite.pdf');
  await expect(page.getByText('suite.pdf')).toBeVisible();
  // Checked once `suite.pdf` is on screen: earlier, the button could be grey just because the
  // files had not arrived.
  await expect(button(page, 'Soumettre')).toBeDisabled();
  const quoteButton = button(page, 'Joindre : Devis de prestataire de soins');
  await pickFiles(quoteButton, 'Documents', file('devis.pdf'));
  await button(page, 'Soumettre').click();

  await expect(recap(page)).toBeVisible();
  await expect(values(page)).toHaveText([
    'Lina Bennani',
    'Dr Mohammed Amine Benchekroun',
    '150.5 DH',
    'Dentaire',
    yesterday.format('DD-MM-YYYY'),
  ]);
  // The second press must not send a second quote; the list of calls further down, with its single
  // entry, proves it.
  await button(page, 'Valider').dblclick();
  await expect(heading(page, 'Demande envoyée avec succès !')).toBeVisible();

  const { members, folders, documents } = standIn.world;
  const member = members.get('1001')!;
  const [quote] = folders.of(member);
  // The list below may show it by now, too.
  await expect(page.getByTestId('devis_deposit_success_reference')).toContainText(quote!.number);
  // The order follows the kind of document, not the picking: `radio.jpg` was picked first and
  // comes last. Position 0 in `pickDocuments` ends up as code 1, position 2 as code 3.
  expect(quote!.documents.map(({ id, name }) => [name, documents.get(id)?.code])).toEqual([
    ['ordonnance.pdf', '1'],
    ['suite.pdf', '1'],
    ['devis.pdf', '2'],
    ['radio.jpg', '3'],
  ]);
  const { adherentNumber, category, contractNumber } = member.adherent;
  // The recap and the call write the same answers differently: `Dentaire` goes out as `DENTAL`,
  // `150.5 DH` as `150.5`, and the date with slashes instead of dashes.
  expect(seen(/zazidoriv\/devis$/).map(({ body }) => body)).toEqual([
    {
      adherentNumber,
      category,
      contractNumber,
      beneficiaryNumber: quote!.beneficiary.beneficiaryNumber,
      doctor: 'Dr Mohammed Amine Benchekroun',
      nature: 'DENTAL',
      consultationDate: yesterday.format('DD/MM/YYYY'),
      fees: '150.5',
      documents: quote!.documents.map(({ id }) => id),
    },
  ]);

  await button(page, 'Terminé').click();
  await page.getByText('Pas maintenant').click();
  await expect(page.getByRole('button', { name: new RegExp(quote!.number) })).toBeVisible();
});

test('the recap opens each step again, and keeps what is saved', async ({ page }) => {
  await fillAll(page);
  await pencil(page, 'Bénéficiaire').click();
  // There is only the way back to the recap.
  await expect(button(page, 'Annuler')).toBeHidden();
  await chooseBenifit(page, 'Adam Bennani', 'Sauvegarder la modification');
  await expect(saved(page)).toBeVisible();

  await pencil(page, 'Détails devis').click();
  await expect(saveButton(page)).toBeHidden();
  await doctor(page).fill('Dr Tahiri');
  await field(page, 'Montant de devis').fill('abc');
  await saveButton(page).click();
  await expect(page.getByText('Saisissez le montant exact')).toBeVisible();
  // Asked on the way back, the answer is checked like the button.
  await button(page, 'Retour').click();
  await popUp(page).getByText('Sauvegarder', { exact: true }).click();
  // The amount is still `abc`, so the question closes without saving and the step stays open; that
  // is why the next line can fill the field again.
  await expect(popUp(page)).toBeHidden();
  await field(page, 'Montant de devis').fill('99');
  await button(page, 'Retour').click();
  await popUp(page).getByText('Sauvegarder', { exact: true }).click();
  await expect(saved(page)).toBeVisible();

  await pencil(page, 'Pièces justificatives').click();
  await pickDocuments(page, 2, 'radio.jpg');
  await saveButton(page).click();
  await expect(page.getByText('radio.jpg')).toBeVisible();
  await expect(values(page)).toContainText(['Adam Bennani', 'Dr Tahiri', '99 DH', 'Dentaire', '']);

  // What says so lies over the recap, and over nothing else.
  await expect(saved(page)).toBeVisible();
  await button(page, 'Valider').click();
  await expect(heading(page, 'Demande envoyée avec succès !')).toBeVisible();
  // The notice was still up just before `Valider`, so it has to go with the recap. The short limit
  // keeps one that merely fades later from passing.
  await expect(saved(page)).toBeHidden({ timeout: 500 });
});

test('the recap brings back what is not saved', async ({ page, standIn }) => {
  await fillAll(page);
  // Without a change there is no question.
  await pencil(page, 'Détails devis').click();
  await button(page, 'Retour').click();
  await expect(recap(page)).toBeVisible();

  // Leaves a changed step by the back button and declines to save. The missing notice tells this
  // way back from a saved one, which ends on the recap too.
  const dropChanges = async () => {
    await button(page, 'Retour').click();
    await popUp(page).getByText('Non', { exact: true }).click();
    await expect(recap(page)).toBeVisible();
    await expect(saved(page)).toBeHidden();
  };
  await pencil(page, 'Bénéficiaire').click();
  await page.getByRole('radio', { name: 'Adam Bennani' }).click();
  await page.getByRole('dialog').press('Escape');
  await dropChanges();
  await expect(values(page).first()).toHaveText('Lina Bennani');

  await pencil(page, 'Pièces justificatives').click();
  await button(page, 'Supprimer devis.pdf').click();
  await popUp(page).getByText('Supprimer', { exact: true }).click();
  await pickDocuments(page, 0, 'suite.pdf');
  await expect(page.getByText('suite.pdf')).toBeVisible();
  // There are changes, but the second document is now empty and may not be, so they can't be
  // saved.
  await expect(saveButton(page)).toBeDisabled();
  await dropChanges();
  await expect(page.getByText('suite.pdf')).toBeHidden();

  await button(page, 'Valider').click();
  await expect(heading(page, 'Demande envoyée avec succès !')).toBeVisible();
  const { members, folders } = standIn.world;
  const [quote] = folders.of(members.get('1001')!);
  // The dropped changes must not reach the servers either: `devis.pdf` is back, and `suite.pdf` is
  // not among what was sent.
  expect(quote!.documents.map(({ name }) => name)).toEqual(['ordonnance.pdf', 'devis.pdf']);
});

test('a quote that fails keeps everything, and goes out once', async ({ page, seen, disturb }) => {
  await fillAll(page);
  disturb({ path: 'zazidoriv/devis', cut: true, times: 1 });
  await button(page, 'Valider').click();
  await button(page, 'Fermer').click();
  await expect(page.getByText('devis.pdf')).toBeVisible();

  // Back to the documents as they were, with all that a step has.
  await button(page, 'Retour').click();
  await expect(button(page, 'Annuler')).toBeVisible();
  // A file that doesn't arrive is told, and leaves no trace.
  disturb({ path: 'zazidoriv/documents', status: 500, times: 1 });
  await pickDocuments(page, 2, 'radio.jpg');
  await button(page, 'Réessayer plus tard').click();
  await expect(page.getByText('radio.jpg')).toBeHidden();
  await button(page, 'Soumettre').click();

  // The delay keeps the call under way while the second press lands.
  disturb({ path: 'zazidoriv/devis', delay: 1000, times: 1 });
  await button(page, 'Valider').dblclick();
  await expect(heading(page, 'Demande envoyée avec succès !')).toBeVisible();
  // The two calls are the one that was cut off and the one that went through; a third would come
  // from the double press.
  expect(seen(/zazidoriv\/devis$/)).toHaveLength(2);
});

test('a quote can be given up to the last', async ({ page }) => {
  // With nothing filled in, leaving asks no question and ends on the list, where `startQuote` can
  // begin again.
  await button(page, 'Annuler').click();
  await startQuote(page);
  await fillAll(page);
  await button(page, 'Annuler').click();
  // Here `Non` keeps the request, whereas on a changed step it drops the changes.
  await popUp(page).getByText('Non', { exact: true }).click();
  await expect(recap(page)).toBeVisible();
  await button(page, 'Annuler').click();
  await popUp(page).getByText('Abandonner', { exact: true }).click();
  await expect(button(page, 'Déposer un devis')).toBeVisible();
  await expect(recap(page)).toBeHidden();
});
