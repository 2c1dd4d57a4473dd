/*
 * Shows a text with markup from the content server and checks that headings and links work while
 * scripts, frames and forms do not. The page title serves as the witness for both: followed links
 * put their address there, and nothing else may change it.
 */
import { expect, test } from '../setup/fixtures.ts';
import { nameLinks } from '../setup/nameLinks.ts';

test('a text of the content server is read and its links followed, and nothing in it runs', async ({
  page,
  showcase,
}) => {
  // Set up before the text is shown, so that the links pressed below leave their address in the
  // title.
  await nameLinks(page);
  await showcase('html');
  await expect(page.getByRole('heading', { name: 'Vos garanties' })).toBeVisible();
  await expect(page.getByText('Remboursement')).toBeVisible();
  await page.getByText('Fin').click();
  await page.getByText('ou pas').click();
  await expect(page).not.toHaveTitle(/fait|javascript/);
  await expect(page.locator('iframe, form')).toHaveCount(0);
  // The source of a script must not appear as readable text either.
  await expect(page.getByText('document.title')).toHaveCount(0);

  for (const [link, address] of [
    ['un lien', 'https://exemple.ma/garanties'],
    ['Appelez-nous', 'tel:0522000000'],
    ['écrivez-nous', 'mailto:aide@exemple.ma'],
  ] as const) {
    await page.getByRole('link', { name: link }).click();
    await expect(page).toHaveTitle(address);
  }
});
