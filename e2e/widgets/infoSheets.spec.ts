/*
 * Checks that the information sheet starts afresh: on its first tab at each opening, and at the
 * top of a tab at each change. The first sentence of the first tab is the landmark, since it
 * leaves the view as soon as the tab is scrolled.
 */
import { button, expect, test } from '../setup/fixtures.ts';

test('an information opens on its first tab, each tab at its top', async ({ page, showcase }) => {
  await showcase('infoSheets');
  await button(page, 'Onglets').click();
  const sheet = page.getByRole('dialog', { name: 'Important à savoir !' });
  const first = sheet.getByText("Afin d'éviter toute demande");
  await expect(first).toBeInViewport();
  await sheet.getByText('Autres documents').scrollIntoViewIfNeeded();
  await expect(first).not.toBeInViewport();

  await sheet.getByRole('tab', { name: 'Format des documents' }).click();
  await expect(sheet.getByText('30Mo')).toBeInViewport();
  await sheet.getByRole('tab', { name: 'Documents à joindre' }).click();
  await expect(first).toBeInViewport();

  // Closes from the second tab on purpose; closing from the first would not show that the sheet
  // forgets its tab.
  await sheet.getByRole('tab', { name: 'Format des documents' }).click();
  await button(page, "D'accord").click();
  await expect(sheet).toBeHidden();
  await button(page, 'Onglets').click();
  await expect(first).toBeInViewport();
});
