import type { Page } from '@playwright/test';
import { button, expect, field, heading, popUp, test } from '../setup/fixtures.ts';
import { pickDocuments } from '../setup/pickFiles.ts';
import { closeBubbles, yesterday } from '../setup/requests.ts';

const shortcut = (page: Page) => page.getByRole('button', { name: 'Demande de prise en charge' });
const pencil = (page: Page, card: string) => button(page, `Modifier ${card}`);
const recap = (page: Page) => heading(page, 'Récapitulatif de votre demande de prise en charge');
const phone = (page: Page) => field(page, 'Numéro de téléphone de l’adhérent');

/**
 * The number may be written with its country code and spaces: `+212 6 11 11 11 11` is shown and
 * sent as `0611111111`. It is not enough to go on, as the box has to be ticked too.
 */
async function givePhone(page: Page, number = '+212 6 11 11 11 11') {
  await button(page, 'Demander maintenant').click();
  await phone(page).fill(number);
  await expect(button(page, 'Continuer')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await button(page, 'Continuer').click();
}

async function fillIdentity(page: Page) {
  await expect(heading(page, 'Informations personnelles')).toBeVisible();
  await field(page, 'Matricule RH').fill('4711');
  await field(page, 'Employeur / Entreprise').fill('Société Exemple');
  await field(page, 'Nom & prénom de l’adhérent').fill('Hajar Zniber El Alami');
  await field(page, 'Date de naissance').fill('14-03-1984');
  await button(page, 'Continuer').click();
}

/**
 * Matches just the start of the button's name, so that the button is found whatever follows its
 * label, also when a choice has been made before. `name` goes into the pattern unescaped, so it
 * must not hold characters with a meaning there.
 */
async function choose(page: Page, name: string, choice: string) {
  await page.getByRole('button', { name: new RegExp(`^${name}`) }).click();
  await page.getByRole('radio', { name: choice }).click();
}

async function fillService(page: Page) {
  await expect(heading(page, 'Détails de la prestation')).toBeVisible();
  await choose(page, 'Bénéficiaire de soins', 'Mon enfant');
  await field(page, "Nom et prénom de l'enfant").fill('Lina Zniber');
  await choose(page, 'Type de prestation', 'Optique');
  await field(page, 'Date de la consultation').fill(yesterday.format('DD-MM-YYYY'));
  // The comma is taken as the decimal sign; the recap and the call have `1500.5`.
  await field(page, 'Montant du devis').fill('1500,5');
  await button(page, 'Continuer').click();
}

/** Up to the recap, whose reminder has been read. */
async function fillAll(page: Page) {
  await givePhone(page);
  await fillIdentity(page);
  await fillService(page);
  await pickDocuments(page, 0, 'ordonnance.pdf');
  await pickDocuments(page, 1, 'devis.pdf', 'suite.pdf');
  await pickDocuments(page, 2, 'cin.jpg');
  await button(page, 'Continuer').click();
  await expect(popUp(page)).toContainText('0611111111');
  await button(page, 'OK').click();
  await expect(recap(page)).toBeVisible();
}

test.beforeEach(async ({ page, open }) => {
  await closeBubbles(page);
  // An init script runs before the app's own scripts on the page loads that follow it, so the flag
  // is in the storage when the app starts. Added after `open`, it would miss that load.
  await page.addInitScript(() => localStorage.setItem('showOfflinePec', 'true'));
  await open('Login');
  await shortcut(page).click();
});

test('somebody without an account asks for a prior approval', async ({ page, standIn, seen }) => {
  await givePhone(page);
  // A grey button shows what is missing.
  await button(page, 'Continuer').click();
  await expect(page.getByText('Ce champ est obligatoire')).toHaveCount(3);
  await fillIdentity(page);
  await fillService(page);

  // Each document that is marked is needed, and all of it.
  await pickDocuments(page, 0, 'ordonnance.pdf');
  await pickDocuments(page, 1, 'devis.pdf', 'suite.pdf');
  await expect(page.getByText('suite.pdf')).toBeVisible();
  await button(page, 'Continuer').click();
  await expect(heading(page, 'Ajout des documents')).toBeVisible();
  await pickDocuments(page, 2, 'cin.jpg');
  await expect(page.getByText('cin.jpg')).toBeVisible();
  await button(page, 'Continuer').click();
  await button(page, 'OK').click();
  // The exact match shows that the recap itself shortens the long name, to 14 characters and three
  // dots; the call further down still carries it whole.
  for (const text of ['4711', 'Hajar Zniber E...', 'Lina Zniber', 'Optique', '1500.5', 'cin.jpg']) {
    await expect(page.getByText(text, { exact: true })).toBeVisible();
  }
  await expect(page.getByText('Autres')).toBeHidden();

  await button(page, 'Valider').dblclick();
  await expect(heading(page, 'Demande envoyée avec succès !')).toBeVisible();
  await expect(page.getByText(/PEC-\d+/)).toBeVisible();
  // Each test has servers of its own, so these are the uploads of this visitor, and their ids are
  // what the request has to name.
  const sent = [...standIn.world.documents.values()];
  expect(sent.map(({ name }) => name)).toEqual([
    'ordonnance.pdf',
    'devis.pdf',
    'suite.pdf',
    'cin.jpg',
  ]);
  // One entry, though `Valider` was pressed twice. The HR number was given, so `affiliateNumber`
  // goes out as `null`, and dates typed with dashes get slashes: `14-03-1984` becomes
  // `14/03/1984`.
  expect(seen(/pec\/offline$/).map(({ body }) => body)).toEqual([
    {
      adherentName: 'Hajar Zniber El Alami',
      affiliateNumber: null,
      amount: '1500.5',
      beneficiaryName: 'Lina Zniber',
      birthDate: '14/03/1984',
      consultationDate: yesterday.format('DD/MM/YYYY'),
      documentIds: sent.map(({ id }) => id),
      employer: 'Société Exemple',
      hrNumber: '4711',
      phone: '0611111111',
      serviceType: 'OPT',
    },
  ]);
  await button(page, 'OK').click();
  await expect(shortcut(page)).toBeVisible();
});

test('a number that has an account leads to its login', async ({ page }) => {
  await givePhone(page, '0600000001');
  await expect(heading(page, 'Ce compte existe déjà !')).toBeVisible();
  await button(page, 'Contactez-nous').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Retour' }).click();
  await button(page, 'Retour').click();
  await expect(phone(page)).toHaveValue('0600000001');
  // The box is not ticked again: the step has kept it along with the number.
  await button(page, 'Continuer').click();
  await button(page, 'Je me connecte').click();
  await expect(field(page, 'Numéro de téléphone')).toHaveValue('0600000001');
});

test('fields that are changed from the recap are kept, or not', async ({ page, disturb }) => {
  await fillAll(page);

  await pencil(page, 'Informations personnelles').click();
  await expect(button(page, 'Sauvegarder')).toBeDisabled();
  await field(page, 'Employeur / Entreprise').fill('');
  await button(page, 'Sauvegarder').click();
  await expect(page.getByText('Ce champ est obligatoire')).toBeVisible();
  // Brings back the saved values and stays on the step, so the message goes with the empty field
  // that caused it.
  await button(page, 'Réinitialiser').click();
  await expect(page.getByText('Ce champ est obligatoire')).toBeHidden();
  await expect(field(page, 'Employeur / Entreprise')).toHaveValue('Société Exemple');
  await page.getByRole('radio', { name: 'N° d’affiliation' }).click();
  await button(page, 'Sauvegarder').click();
  await expect(page.getByText('Modification effectuée !')).toBeVisible();
  await expect(page.getByText('N° d’affiliation')).toBeVisible();

  await pencil(page, 'Prestation demandée').click();
  // A space within the amount is refused, unlike the comma in `1500,5`.
  await field(page, 'Montant du devis').fill('12 500');
  await button(page, 'Sauvegarder').click();
  await expect(page.getByText('Saisissez le montant exact')).toBeVisible();
  await choose(page, 'Bénéficiaire de soins', 'Moi même');
  // Drops the new beneficiary and the refused amount together, without asking first.
  await button(page, 'Annuler').click();
  await expect(page.getByText('Lina Zniber')).toBeVisible();

  // Another number is kept only once it is known to have no account.
  await pencil(page, 'Numéro de téléphone').click();
  await phone(page).fill('0600000001');
  disturb({ path: 'offline/account', status: 500, times: 1 });
  await button(page, 'Sauvegarder').click();
  await button(page, 'Réessayer plus tard').click();
  // The first check failed and told nothing about the number, so the step stayed open. This one
  // gets a real answer: the number has an account, and the change is given up.
  await button(page, 'Sauvegarder').click();
  await button(page, 'j’annule la modification').click();
  await expect(page.getByText('0611111111')).toBeVisible();
});

test('so are documents', async ({ page, standIn, seen }) => {
  await fillAll(page);
  await pencil(page, 'Pièces justificatives').click();
  await button(page, 'Supprimer devis.pdf').click();
  await popUp(page).getByText('Supprimer', { exact: true }).click();
  await pickDocuments(page, 3, 'photo.jpg');
  await expect(page.getByText('photo.jpg')).toBeVisible();
  await button(page, 'Annuler').click();
  await expect(page.getByText('devis.pdf')).toBeVisible();
  await expect(page.getByText('photo.jpg')).toBeHidden();

  await pencil(page, 'Pièces justificatives').click();
  await button(page, 'Supprimer suite.pdf').click();
  await popUp(page).getByText('Supprimer', { exact: true }).click();
  await pickDocuments(page, 3, 'radio.jpg');
  await expect(page.getByText('radio.jpg')).toBeVisible();
  await button(page, 'Sauvegarder').click();
  await expect(recap(page)).toBeVisible();
  // Saving from the recap leads straight back to it, without the reminder that `fillAll` had to
  // confirm.
  await expect(popUp(page)).toBeHidden();

  await button(page, 'Valider').click();
  await expect(heading(page, 'Demande envoyée avec succès !')).toBeVisible();
  const { documentIds } = seen(/pec\/offline$/)[0]!.body as { documentIds: number[] };
  // The removed `suite.pdf` is out, `devis.pdf` is in because its removal was cancelled, and
  // `radio.jpg`, added last, closes the list.
  expect(documentIds.map((id) => standIn.world.documents.get(id)?.name)).toEqual([
    'ordonnance.pdf',
    'devis.pdf',
    'cin.jpg',
    'radio.jpg',
  ]);
});

test('a request that fails keeps everything, and goes out once', async ({
  page,
  disturb,
  hold,
  seen,
}) => {
  await fillAll(page);
  disturb({ path: 'pec/offline$', status: 500, times: 1 });
  await button(page, 'Valider').click();
  await button(page, 'Réessayer plus tard').click();
  await expect(page.getByText('suite.pdf')).toBeVisible();
  // The answer is held back until `answer()` is called, so the second press and the way back fall
  // into the time when the request is under way. Neither may end it or send another.
  const answer = hold({ path: 'pec/offline$' });
  await button(page, 'Valider').dblclick();
  await page.goBack();
  answer();
  await expect(heading(page, 'Demande envoyée avec succès !')).toBeVisible();
  const [first, second, ...others] = seen(/pec\/offline$/).map(({ body }) => body);
  // The failed call and the one after it have the same body, down to the document ids, so the
  // error lost nothing. A third call would land in `others`.
  expect(second).toEqual(first);
  expect(others).toEqual([]);
});

test('a visitor can leave at any step', async ({ page, disturb }) => {
  await button(page, 'Retour').click();
  await shortcut(page).click();

  await givePhone(page);
  await fillIdentity(page);
  await expect(heading(page, 'Détails de la prestation')).toBeVisible();
  // The heading is awaited first, because a `Retour` pressed too early could still belong to the
  // step before.
  await button(page, 'Retour').click();
  await expect(field(page, 'Matricule RH')).toHaveValue('4711');
  await button(page, 'Annuler').click();
  await popUp(page).getByText('Non', { exact: true }).click();
  await expect(field(page, 'Matricule RH')).toHaveValue('4711');
  await button(page, 'Annuler').click();
  await popUp(page).getByText('Confirmer', { exact: true }).click();
  await shortcut(page).click();

  // The phone's own button asks nothing.
  await button(page, 'Demander maintenant').click();
  // Confirming to leave has thrown the answers away, the number included, whereas `Non` had kept
  // them.
  await expect(phone(page)).toHaveValue('');
  await page.goBack();

  // Without its form there is no request.
  disturb({ path: 'offline/form', status: 500, times: 1 });
  // The form is asked for at this press, so the failure has to be set up before it.
  await shortcut(page).click();
  await button(page, 'Réessayer plus tard').click();
  await expect(shortcut(page)).toBeVisible();
});
