/*
 * Goes through the questions and answers by theme, by keyword and without a network. The locators
 * are built from the page at each use, so they follow it through searches and steps back. The last
 * test depends on its order: one good reading has to fill the browser's database before the
 * failures are tried against it.
 */
import type { Page } from '@playwright/test';
import { button, expect, popUp, quietHome, test } from '../setup/fixtures.ts';

const search = (page: Page) => page.getByRole('textbox', { name: 'Saisissez un mot-clé :' });
const theme = (page: Page, name: string) => page.getByRole('button', { name });
const results = (page: Page, count: number) =>
  page.getByRole('heading', { name: `Résultats associés (${count}) :` });
const answer = (page: Page) => page.getByText('Leur liste figure dans votre profil.');

test('a visitor goes through the themes to an answer, and back again', async ({ page, open }) => {
  await open();
  await button(page, 'Passer l’intro').click();
  await button(page, 'Foire aux questions').click();
  await theme(page, 'Assurance complémentaire').click();
  await expect(page.getByText('Aucun résultat trouvé')).toBeVisible();
  // The theme that was pressed arrives as the checked radio button, even though it has no
  // questions.
  await expect(page.getByRole('radio', { checked: true })).toHaveText('Assurance complémentaire');
  await page.getByRole('radio', { name: 'Contrat et bénéficiaires' }).click();
  await expect(results(page, 4)).toBeVisible();
  await button(page, 'Qui est couvert par mon contrat ?').click();
  await expect(page.getByRole('heading', { name: 'Contrat et bénéficiaires' })).toBeFocused();
  await expect(answer(page)).toBeVisible();
  await button(page, 'Pas maintenant').click();

  // The way back leads first to the results of the theme, then to the themes, then to the login
  // page.
  await button(page, 'Retour').click();
  await expect(results(page, 4)).toBeVisible();
  await expect(answer(page)).toBeHidden();
  await page.goBack();
  await expect(theme(page, 'Compte et connexion')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Déjà inscrit ?')).toBeVisible();
});

test('a member finds a question by a part of a word', async ({ page, open, standIn, disturb }) => {
  quietHome({ standIn, disturb });
  disturb({ path: 'csat/eligibility', status: 500 });
  await open('Home', { member: '0600000001' });
  await button(page, 'Foire aux questions').click();
  await expect(theme(page, 'Remboursements')).toBeVisible();
  // Typed key by key, so that a search that redraws the page while typing would show up as lost
  // focus.
  await search(page).pressSequentially('ment');
  await expect(search(page)).toBeFocused();
  await expect(results(page, 21)).toBeVisible();
  // The questions are told apart from the other buttons by their final question mark.
  const questions = page.getByRole('button', { name: /\?$/ });
  // Ten are shown at a time: 10 of 21 leave 11, the next ten leave 1, and the last press completes
  // them. If the double tap counted twice, the button with "(1)" would be gone.
  await expect(questions).toHaveCount(10);
  // A second tap opens no question that has come under the finger.
  await button(page, 'Voir plus de résultats (11)').dblclick();
  await button(page, 'Voir plus de résultats (1)').click();
  await expect(questions).toHaveCount(21);

  // He comes back to where he was.
  await questions.last().click();
  await expect(page.getByRole('heading', { name: 'ment', exact: true })).toBeVisible();
  await page.goBack();
  await expect(questions.last()).toBeInViewport();
  await expect(questions.last()).toBeFocused();

  // Choosing a theme replaces the search, so the keyword has to be emptied.
  await page.getByRole('radio', { name: 'Accords sur devis' }).click();
  await expect(search(page)).toHaveValue('');
  await expect(page.getByRole('radio', { checked: true })).toBeInViewport();
  await search(page).fill('xyz');
  await expect(page.getByText('Aucun résultat trouvé')).toBeVisible();
  await page.getByRole('button', { name: /^Supprimer/ }).click();
  await expect(page.getByText('Important à savoir')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Mes raccourcis')).toBeVisible();
});

/** How many copies of the FAQ the browser keeps. It writes them while the member reads on. */
const copies = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const name = 'faqDatabase';
        const opening = indexedDB.open(name);
        opening.onsuccess = () => {
          const database = opening.result;
          // Counts the records of the store, which has the same name as its database.
          const counting = database.transaction(name).objectStore(name).count();
          counting.onsuccess = () => resolve(counting.result);
          // Closing lets the transaction already begun finish, so the count still arrives. A
          // connection left open could block a later upgrade or deletion of the database.
          database.close();
        };
      }),
  );

test('what was read once can be read without a network', async ({ page, open, disturb, seen }) => {
  const read = () => open('FaqScreen', { data: 'anonymous' });
  // Nothing has been kept yet, so this failure ends in a message and the way back to the login
  // page.
  disturb({ path: 'faq-categories', cut: true });
  await open('Login');
  await button(page, 'Foire aux questions').click();
  await button(page, 'Fermer').click();
  await expect(page.getByText('Déjà inscrit ?')).toBeVisible();

  // No fault is named any more: this reading has to succeed and leave a copy.
  disturb({ path: 'faq-categories' });
  await read();
  await expect(theme(page, 'Contrat et bénéficiaires')).toBeVisible();
  // Asked repeatedly, because the page is readable before the copy is written.
  await expect.poll(() => copies(page)).toBe(1);

  // Neither a failure nor an answer without questions takes the place of what is there.
  for (const failure of [{ cut: true }, { status: 200, body: {} }]) {
    disturb({ path: 'faq-categories', ...failure });
    // Counted before the page is opened, so that the wait below sees the new request and not an
    // earlier one.
    const before = seen(/faq-categories/).length;
    await read();
    await expect.poll(() => seen(/faq-categories/).length).toBeGreaterThan(before);
    await theme(page, 'Contrat et bénéficiaires').click();
    await button(page, 'Qui est couvert par mon contrat ?').click();
    await expect(answer(page)).toBeVisible();
    // With a copy at hand, the failure is not even mentioned.
    await expect(popUp(page)).toBeHidden();
  }
});
