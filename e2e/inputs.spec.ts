/*
 * Tries the date, phone and drop-down inputs on a showcase page of the app, apart from the screens
 * that use them. The clock of the page is set before it loads, because the calendar takes its
 * first year, its focused day and its bounds from today.
 */
import { expect, test } from './setup/journey.ts';

test.beforeEach(async ({ page, standIn }) => {
  // Months count from 0, so this is 10 March 2026 at noon.
  await page.clock.install({ time: new Date(2026, 2, 10, 12) });
  await page.goto(`${standIn.address}/?showcase=inputs`);
});

test('a date is typed, mended and pasted through its mask', async ({ page }) => {
  const date = page.getByLabel('care_date', { exact: true });
  // The mask puts in the dashes by itself: five digits become 05-03-2.
  await date.pressSequentially('05032');
  await expect(date).toHaveValue('05-03-2');
  // Each Backspace takes one character, and a dash counts as one: it is not put back straight
  // after being deleted.
  for (const text of ['05-03-', '05-03', '05-0']) {
    await date.press('Backspace');
    await expect(date).toHaveValue(text);
  }
  await date.fill('05/03/2026');
  await expect(date).toHaveValue('05-03-2026');
  // The cursor goes behind the leading 0, which is deleted, and the 1 takes its place: 05 becomes
  // 15. Were the cursor to jump to the end after the deletion, the 1 would land behind the year.
  for (const key of ['Home', 'ArrowRight', 'Backspace', '1']) await date.press(key);
  await expect(date).toHaveValue('15-03-2026');
});

test('a birth date forty years back is a year, a month and a day away', async ({ page }) => {
  const dialog = page.getByRole('dialog');
  const openDialog = () => page.getByLabel('account_birth_date_picker').click();
  await openDialog();
  await page.getByRole('button', { name: 'Choisir l’année : 2026' }).click();
  await page.getByRole('radio', { name: '1984' }).click();
  await page.getByRole('radio', { name: 'janvier' }).click();
  await page.getByRole('radio', { name: 'jeudi 5 janvier 1984' }).click();
  await dialog.getByText('Confirmer').click();
  await expect(dialog).toBeHidden();
  await expect(page.getByLabel('account_birth', { exact: true })).toHaveValue('05-01-1984');

  await page.getByLabel('account_birth', { exact: true }).fill('01-01-2000');
  await openDialog();
  // The calendar opens on the day confirmed before, although 2000 has been typed into the field
  // since.
  await expect(page.getByRole('radio', { checked: true })).toHaveAccessibleName(
    'jeudi 5 janvier 1984',
  );
  // A day that is picked but not confirmed is dropped: Fermer leaves the typed date in the field.
  await page.getByRole('radio', { name: 'vendredi 6 janvier 1984' }).click();
  await dialog.getByText('Fermer').click();
  await expect(page.getByLabel('account_birth', { exact: true })).toHaveValue('01-01-2000');
});

test('the keyboard picks a day between the bounds and returns to its place', async ({ page }) => {
  const opener = page.getByLabel('request_date_date_picker');
  const day = (name: string) => page.getByRole('radio', { name });
  await opener.focus();
  await page.keyboard.press('Enter');
  await expect(day('mardi 10 mars 2026')).toBeFocused();
  // Today is the last day allowed, so the arrow to the next day leaves the focus where it is.
  await page.keyboard.press('ArrowRight');
  await expect(day('mardi 10 mars 2026')).toBeFocused();
  await page.keyboard.press('ArrowUp');
  await page.keyboard.press('ArrowUp');
  await expect(day('mardi 24 février 2026')).toBeFocused();
  // One press goes back a week. Ten from 24 February reach 16 December, the eleventh would land on
  // the 9th, before the first day allowed, so the focus stops at 11 December and the remaining
  // presses leave it there.
  for (let week = 0; week < 13; week++) await page.keyboard.press('ArrowUp');
  await expect(day('jeudi 11 décembre 2025')).toBeFocused();
  await expect(day('mercredi 10 décembre 2025')).toBeDisabled();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  // Closing gives the focus back to the button that opened the calendar, so the keyboard goes on
  // from the same place.
  await expect(opener).toBeFocused();
});

test('a drop-down reports one choice for one press and stays open', async ({ page }) => {
  await page.getByLabel('care_dropdown_list').click();
  await page.getByRole('radio', { name: 'care_dropdown_element_1' }).click();
  await expect(page.getByText('Choix : 1')).toBeVisible();
  await expect(page.getByLabel('care_dropdown_type')).toHaveText('Analyses');
  // That the chosen entry can still be found by its role shows that the list has stayed open.
  await expect(page.getByRole('radio', { checked: true })).toHaveAccessibleName(
    'care_dropdown_element_1',
  );
});

test('an error shows under its field as long as there is one', async ({ page }) => {
  const phone = page.getByLabel('account_phone', { exact: true });
  await phone.fill('1');
  await expect(page.getByLabel('account_phone_error')).toContainText('10 chiffres');
  await phone.fill('0612345678');
  // The element for the error stays findable by its label and merely loses its text.
  await expect(page.getByLabel('account_phone_error')).toBeEmpty();
});
