/*
 * Follows the filter sheet through several openings, to see what it remembers and what it reports.
 * A choice closes it, and so does a press outside, but the latter must report nothing. The page
 * prints the reports in one line, which the end of the test compares as a whole.
 */
import { button, expect, test } from '../setup/fixtures.ts';

test('the filter sheet reports each choice and reopens on its last tab', async ({
  page,
  showcase,
}) => {
  await showcase('beneficiaries');
  await button(page, 'Filtrer').click();
  const periods = page.getByRole('dialog', { name: 'Filtrer par' }).getByRole('radio');
  await expect(periods.first()).toBeChecked();
  await periods.filter({ hasText: 'Hier' }).click();
  await expect(periods).toHaveCount(0);

  await button(page, 'Filtrer').click();
  await expect(periods.nth(2)).toBeChecked();
  await page.getByRole('tab', { name: 'Bénéficiaire' }).click();
  // A locator is looked up at each use, so this one serves for every later opening.
  const sheet = page.getByRole('radiogroup');
  await expect(sheet.getByRole('heading')).toHaveText(['Tous', 'Principal']);
  await page.mouse.click(10, 10);
  await expect(sheet).toBeHidden();

  await page.getByText('Charger la famille').click();
  await button(page, 'Filtrer').click();
  // No tab is pressed after reopening: finding these headings shows that the sheet came back on
  // the beneficiaries. An array also fixes their number and order.
  await expect(sheet.getByRole('heading')).toHaveText([
    'Tous',
    'Principal',
    'Conjoint(s)',
    'Enfant(s)',
  ]);
  await sheet.getByText('Youssef').click();
  await expect(sheet).toBeHidden();
  await button(page, 'Filtrer').click();
  await expect(sheet.getByRole('radio', { checked: true })).toContainText('Youssef');
  await sheet.getByRole('radio', { name: 'Tous' }).click();
  await expect(
    page.getByText(
      'Appels : Testerday, 3, Youssef Mohammed Abderrahmane Bennani El Idrissi, 0, null',
    ),
  ).toBeVisible();
});
