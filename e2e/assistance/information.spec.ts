/*
 * Visits the pages that inform without asking for anything: emergency numbers, services, legal
 * notice and blood donation. nameLinks is set up before each test, and the tests then read the
 * target of an outgoing link from the page's title.
 */
import { button, expect, test } from '../setup/fixtures.ts';
import { nameLinks } from '../setup/nameLinks.ts';

test.beforeEach(({ page }) => nameLinks(page));

test('an emergency number is one press away', async ({ page, open }) => {
  await open('EmergencyNumbers');
  // A list checks the number and the order of the buttons as well as their texts. Since 150 occurs
  // twice, a number alone would not always name one button.
  await expect(page.getByRole('button')).toHaveText([
    '',
    '190',
    '112',
    '177',
    '5050',
    '150',
    '150',
  ]);
  await button(page, 'Gendarmerie Royale 177').click();
  await expect(page).toHaveTitle('tel:177');
});

test('one service at a time tells what it does', async ({ page, open }) => {
  await open('About');
  await expect(page.getByText('Version 1.0.0')).toBeVisible();
  const approvals = page.getByText('Demandez vos prises en charge sans vous déplacer.');
  const account = page.getByText('Suivez le traitement de votre demande.');
  await button(page, 'Prises en charge en ligne').click();
  await expect(approvals).toBeVisible();
  // Opening one service closes the other, and pressing the open text closes it too.
  await button(page, 'Modification de votre RIB').click();
  await expect(account).toBeVisible();
  await expect(approvals).toBeHidden();
  await account.click();
  await expect(account).toBeHidden();
});

test('the legal notice is that of the reader, with a way back to its top', async ({
  page,
  open,
}) => {
  const cookies = page.getByText('Cookies et technologies similaires');
  // For a prospect the notice leaves out the part about cookies, which the plain notice has.
  await open('LegalNotice', { data: { isProspecting: true } });
  await expect(page.getByText('Destinataires des données')).toBeVisible();
  await expect(cookies).toBeHidden();

  await open('LegalNotice');
  const heading = page.getByRole('heading', { name: 'Termes et Conditions' });
  await expect(heading).toBeInViewport();
  await expect(button(page, 'Haut')).toBeHidden();
  await cookies.scrollIntoViewIfNeeded();
  // The way back to the top is offered only after the heading has left the screen.
  await expect(heading).not.toBeInViewport();
  await button(page, 'Haut').click();
  await expect(heading).toBeInViewport();
  await expect(button(page, 'Haut')).toBeHidden();
});

test('the page about blood donation opens its map links outside', async ({ page, open }) => {
  await open('BloodCenters');
  // The content lives in a frame, so its links have to be looked up inside it.
  const donation = page.frameLocator('iframe');
  const [first, second] = [0, 1].map((index) =>
    donation.getByRole('link', { name: 'Itinéraire' }).nth(index),
  );
  await first!.click();
  await expect(page).toHaveTitle('https://maps.app.goo.gl/casablanca');
  await second!.click();
  await expect(page).toHaveTitle(/^https:\/\/www\.google\.com\/maps\//);
  // A link to another of its own pages stays in the frame and changes its address.
  await donation.getByRole('link', { name: 'Questions fréquentes' }).click();
  await expect(page.locator('iframe')).toHaveAttribute('src', /\?page=questions$/);
});
