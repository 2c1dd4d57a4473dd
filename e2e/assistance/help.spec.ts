/*
 * Fills in the two contact forms, for help and for a product, and compares what the user entered
 * with the body the server receives. The request for help goes through a form, a choice of how to
 * be reached and a confirmation; the product form is sent directly. Cut connections are tried on
 * both, and the entries must survive them. Requests add up in seen, so the tests pick out the ones
 * that belong to the last attempt.
 */
import type { Page } from '@playwright/test';
import { button, expect, field, heading, popUp, quietHome, test } from '../setup/fixtures.ts';

const member = '0600000001';

const channel = (page: Page, name: string) => page.getByRole('checkbox', { name });

/**
 * The button is found by the start of its name, because the chosen value may follow the label, as
 * the product does further down.
 */
async function choose(page: Page, name: string, choice: string) {
  await page.getByRole('button', { name: new RegExp(`^${name}`) }).click();
  await page.getByRole('radio', { name: choice }).click();
}

test('a complaint reaches the insurer, with the number to call this time', async ({
  page,
  open,
  standIn,
  disturb,
  seen,
}) => {
  quietHome({ standIn, disturb });
  await page.addInitScript(() => localStorage.setItem('sideMenu', 'SEEN'));
  await open('Home', { member });
  await button(page, 'Menu').click();
  await button(page, "Besoin d'aide").click();

  await button(page, 'Continuer').click();
  // The two missing entries are the subject and the message. The folder number may stay empty.
  await expect(page.getByText('Ce champ est obligatoire')).toHaveCount(2);
  await choose(page, 'Objet de votre demande', 'Faire une réclamation');
  await field(page, 'Numéro de dossier').fill('123');
  await field(page, 'Message').fill('Trop peu');
  await button(page, 'Continuer').click();
  await expect(page.getByText('au moins 10 caractères')).toBeVisible();
  // Of 510 letters 500 are kept, and the request below carries exactly those.
  await field(page, 'Message').fill('x'.repeat(510));
  await expect(page.getByText('500/500')).toBeVisible();
  await button(page, 'Continuer').click();

  await button(page, 'Modifier Votre numéro de téléphone').click();
  const dialog = popUp(page);
  // Ten digits are not enough: this number is refused, while the one with +212 and spaces is
  // accepted below and becomes 0712345678.
  await dialog.getByRole('textbox').fill('0512345678');
  await dialog.getByText('Enregister').click();
  await expect(dialog).toContainText('sur 10 chiffres');
  await dialog.getByText('Annuler').click();
  await button(page, 'Modifier Votre numéro de téléphone').click();
  // Cancelling drops the refused entry, so the dialog opens again with the member's own number.
  await expect(dialog.getByRole('textbox')).toHaveValue(member);
  await dialog.getByRole('textbox').fill('+212 7 12 34 56 78');
  await dialog.getByText('Enregister').click();

  await button(page, 'Envoyer').click();
  // Without a chosen channel, pressing the button sends nothing.
  expect(seen(/zazidoriv\/assistance/)).toEqual([]);
  await channel(page, 'Votre numéro de téléphone 0712345678').click();
  // Without a number of times: a browser may try again by itself.
  disturb({ path: 'zazidoriv/assistance', cut: true });
  await button(page, 'Envoyer').click();
  await button(page, 'Fermer').click();
  // The cut has no limit, so it has to be lifted before the next attempt can succeed.
  standIn.world.disturbances.clear();
  // Everything up to here belongs to the failed attempt, however often the browser tried. Slicing
  // from this count leaves the new requests, and the double click must have made only one.
  const failed = seen(/zazidoriv\/assistance/).length;
  await button(page, 'Envoyer').dblclick();
  await button(page, 'Pas maintenant').click();
  await expect(heading(page, /Demande envoyée/)).toBeVisible();
  // Numbers are handed out in order, so the one before the next is that of this request. It has to
  // be asked for after the confirmation has appeared.
  await expect(page.getByText(`Référence : ${standIn.world.nextNumber() - 1}`)).toBeVisible();

  const requests = seen(/zazidoriv\/assistance/).slice(failed);
  expect(requests).toHaveLength(1);
  expect(requests[0]!.body).toMatchObject({
    type: 'REC',
    folderNumber: '123',
    content: 'x'.repeat(500),
    phone: '0712345678',
    contactBy: 'PHONE',
    newEmail: false,
  });

  // Taken before leaving the confirmation: the way home must load the home data exactly once more.
  const loads = seen(/zazidoriv\/home/).length;
  await button(page, "D'accord").click();
  await expect(page.getByText('Mes raccourcis')).toBeVisible();
  await expect.poll(() => seen(/zazidoriv\/home/).length).toBe(loads + 1);
});

test('a question about a folder knows its number, and can add an e-mail address', async ({
  page,
  open,
  standIn,
  disturb,
  seen,
}) => {
  const salma = standIn.world.members.get('1001')!;
  // Removed before the page loads, so that the app offers to add an address instead of changing
  // one.
  salma.adherent.email = null;
  const claim = standIn.world.folders
    .of(salma)
    .find(({ kind, claimable }) => kind === 'FACTURE' && claimable)!;
  await open('detailDossier', { data: { numeroDeclaration: claim.number }, member });
  // The link is used from the keyboard here, not by a click.
  await page.getByRole('link', { name: "Besoin d'aide" }).press('Enter');
  await expect(field(page, 'Numéro de dossier')).toHaveValue(String(claim.number));
  // The number comes from the folder the member was reading and cannot be changed.
  await expect(field(page, 'Numéro de dossier')).not.toBeEditable();
  await field(page, 'Message').fill('Où en est ce dossier ?');
  await button(page, 'Continuer').click();
  await button(page, 'Ajouter votre e-mail').click();
  await page.getByRole('textbox').fill('salma@exemple');
  await page.getByText('Enregister').click();
  await expect(page.getByText('adresse e-mail valide')).toBeVisible();
  await page.getByRole('textbox').fill('salma@exemple.ma');
  await page.getByText('Enregister').click();
  await channel(page, 'Votre adresse e-mail salma@exemple.ma').click();

  // The way back loses nothing.
  await button(page, 'Retour').click();
  await expect(field(page, 'Message')).toHaveValue('Où en est ce dossier ?');
  await button(page, 'Continuer').click();
  await expect(channel(page, 'Votre adresse e-mail')).toBeChecked();
  // It has arrived also when it gets no reference.
  disturb({ path: 'zazidoriv/assistance', status: 200, body: null, times: 1 });
  await button(page, 'Envoyer').click();
  await expect(heading(page, /Demande envoyée/)).toBeVisible();
  await expect(page.getByText('Référence')).toBeHidden();
  // The new address goes along with a mark that it is new; the complaint above, which only changed
  // the phone, sends that mark as false.
  expect(seen(/zazidoriv\/assistance/)[0]!.body).toMatchObject({
    type: 'INF',
    folderNumber: String(claim.number),
    email: 'salma@exemple.ma',
    newEmail: true,
    contactBy: 'EMAIL',
  });
});

test('a visitor asks to be called back about a product', async ({
  page,
  open,
  standIn,
  disturb,
  seen,
}) => {
  await open('Login');
  await button(page, 'Menu').click();
  await button(page, 'Offres de produits Lumo Assurance').click();
  await page
    .getByRole('button', { name: /^Je suis intéressé/ })
    .first()
    .click();
  // The product is already filled in from the offer that was pressed, and can still be changed.
  await expect(page.getByRole('button', { name: /^Produit/ })).toContainText('Zazuz/Prévoyance');
  await choose(page, 'Produit', 'Loisirs');

  // An address typed and deleted again must count as empty, not as a faulty one: only name and
  // phone are reported as missing.
  await field(page, 'Adresse e-mail').fill('x');
  await field(page, 'Adresse e-mail').fill('');
  const [notice, permission] = [
    page.getByRole('checkbox').first(),
    page.getByRole('checkbox').last(),
  ];
  await notice.click();
  await permission.click();
  await button(page, 'Envoyer').click();
  // Back where the faults are.
  await expect(field(page, 'Nom et prénom')).toBeInViewport();
  await expect(page.getByText('Ce champ est obligatoire')).toHaveCount(2);
  await field(page, 'Nom et prénom').fill('Nadia Alaoui');
  await field(page, 'Numéro de téléphone').fill('+212612345678');
  // A second press takes the permission back. The form then stays open although no field is
  // missing, and the press after it restores the permission.
  await permission.click();
  await button(page, 'Envoyer').click();
  await expect(page.getByText('Ce champ est obligatoire')).toHaveCount(0);
  await permission.click();

  disturb({ path: 'zazidoriv/prospect', cut: true });
  await button(page, 'Envoyer').click();
  await button(page, 'Fermer').click();
  standIn.world.disturbances.clear();
  await button(page, 'Envoyer').click();
  await expect(heading(page, /Demande envoyée/)).toBeVisible();
  // The last request is the one that got through. The comparison covers the whole body: the phone
  // keeps its +212, the empty address stays a string and the missing message is null.
  expect(seen(/zazidoriv\/prospect/).at(-1)?.body).toEqual({
    product: 'LOI',
    name: 'Nadia Alaoui',
    phone: '+212612345678',
    email: '',
    message: null,
  });
  await button(page, "D'accord").click();
  await expect(page.getByText('Déjà inscrit ?')).toBeVisible();
});
