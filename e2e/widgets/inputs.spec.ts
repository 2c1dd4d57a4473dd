/*
 * Tests the fields of a form as typed, pasted, picked from a calendar or a list, and corrected.
 * The page's clock is set before the showcase opens, because the calendar's first day, its bounds
 * and the names looked for all depend on the date. Fields are checked by their final value, and by
 * their accessible state where an error or a secret is concerned.
 */
import type { Page } from '@playwright/test';
import { expect, field, sheetGone, test } from '../setup/fixtures.ts';

const calendarOf = (page: Page, name: string) =>
  page.getByRole('button', { name: `Sélectionnez une date : ${name}` });

test.beforeEach(async ({ page, showcase }) => {
  // Months count from 0, so this is 10 March 2026 at noon.
  await page.clock.install({ time: new Date(2026, 2, 10, 12) });
  await showcase('inputs');
});

test('a date is typed, mended and pasted through its mask', async ({ page }) => {
  const date = field(page, 'Date de la consultation').first();
  await date.pressSequentially('05032');
  await expect(date).toHaveValue('05-03-2');
  // Each press removes one character, a dash included. The mask must not put a final dash straight
  // back, or the member could never delete past it.
  for (const text of ['05-03-', '05-03', '05-0']) {
    await date.press('Backspace');
    await expect(date).toHaveValue(text);
  }
  await date.fill('05/03/2026');
  await expect(date).toHaveValue('05-03-2026');
  // The caret goes behind the first 0, which is deleted and replaced by 1: 05 becomes 15. This
  // works only if the caret keeps its place when the mask rewrites the value.
  for (const key of ['Home', 'ArrowRight', 'Backspace', '1']) await date.press(key);
  await expect(date).toHaveValue('15-03-2026');
  // From behind the 1, two steps lead past the dash. The first Backspace crosses the dash, the
  // second removes the 5, and 2 takes its place: 15 becomes 12.
  for (const key of ['ArrowRight', 'ArrowRight', 'Backspace', 'Backspace', '2']) {
    await date.press(key);
  }
  await expect(date).toHaveValue('12-03-2026');
});

test('the digits of an Arabic keyboard count, in free text they stay', async ({ page }) => {
  const date = field(page, 'Date de la consultation').first();
  await date.pressSequentially('٠٥٠٣٢٠٢٦');
  await expect(date).toHaveValue('05-03-2026');
  const phone = field(page, 'Numéro de téléphone');
  await phone.fill('٠٦١٢٣٤٥٦٧٨');
  await expect(phone).toHaveValue('0612345678');
  const message = field(page, 'Message');
  await message.fill('غرفة ٤');
  // Only fields that expect digits convert them; a message keeps what was written.
  await expect(message).toHaveValue('غرفة ٤');
});

test('a birth date forty years back is a year, a month and a day away', async ({ page }) => {
  const dialog = page.getByRole('dialog', { name: 'Sélectionnez une date' });
  const openDialog = () => calendarOf(page, 'Date de naissance').click();
  await openDialog();
  await page.getByRole('button', { name: 'Choisir l’année : 2026' }).click();
  await page.getByRole('radio', { name: '1984' }).click();
  await page.getByRole('radio', { name: 'janvier' }).click();
  await page.getByRole('radio', { name: 'jeudi 5 janvier 1984' }).click();
  await dialog.getByText('Confirmer').click();
  await expect(dialog).toBeHidden();
  await expect(field(page, 'Date de naissance')).toHaveValue('05-01-1984');

  await field(page, 'Date de naissance').fill('01-01-2000');
  await openDialog();
  // The date typed in between does not move the calendar, which reopens on the day last confirmed.
  await expect(page.getByRole('radio', { checked: true })).toHaveAccessibleName(
    'jeudi 5 janvier 1984',
  );
  await page.getByRole('radio', { name: 'vendredi 6 janvier 1984' }).click();
  await dialog.getByText('Fermer').click();
  // A day picked but not confirmed is dropped, so the typed date stays.
  await expect(field(page, 'Date de naissance')).toHaveValue('01-01-2000');
});

test('the keyboard picks a day between the bounds and returns to its place', async ({ page }) => {
  const opener = calendarOf(page, 'Date de la consultation').last();
  const day = (name: string) => page.getByRole('radio', { name });
  await opener.focus();
  await page.keyboard.press('Enter');
  await expect(day('mardi 10 mars 2026')).toBeFocused();
  // 10 March is both today and the last day allowed, so the focus cannot go further.
  await page.keyboard.press('ArrowRight');
  await expect(day('mardi 10 mars 2026')).toBeFocused();
  // Each press goes back a week: from 10 March to 3 March, then to 24 February.
  await page.keyboard.press('ArrowUp');
  await page.keyboard.press('ArrowUp');
  await expect(day('mardi 24 février 2026')).toBeFocused();
  // Ten presses lead to 16 December. The eleventh would reach the 9th, before the first day
  // allowed, so it stops on the 11th and the last two change nothing.
  for (let week = 0; week < 13; week++) await page.keyboard.press('ArrowUp');
  await expect(day('jeudi 11 décembre 2025')).toBeFocused();
  await expect(day('mercredi 10 décembre 2025')).toBeDisabled();
  await page.keyboard.press('Escape');
  // The focus is checked after the sheet has gone, when it must be back on the button that opened
  // it.
  await sheetGone(page);
  await expect(opener).toBeFocused();
});

test('a drop-down reports one choice for one press and stays open', async ({ page }) => {
  // The button's name contains the current choice, so each call looks for the button in one given
  // state.
  const dropDown = (shown: string) =>
    page.getByRole('button', { name: `Nature du soin : ${shown}` }).first();
  await dropDown('Sélectionner').click();
  const sheet = page.getByRole('dialog', { name: 'Nature du soin' });
  await sheet.getByRole('radio', { name: 'Analyses' }).click();
  await expect(page.getByText('Choix : 1')).toBeVisible();
  await expect(sheet.getByRole('radio', { checked: true })).toHaveAccessibleName('Analyses');
  await page.keyboard.press('Escape');
  await expect(dropDown('Analyses')).toBeVisible();
});

test('an error shows under its field as long as there is one', async ({ page }) => {
  const phone = field(page, 'Numéro de téléphone');
  const error = page.getByRole('alert').filter({ hasText: '10 chiffres' });
  await phone.fill('1');
  await expect(error).toBeVisible();
  await expect(phone).toHaveAttribute('aria-invalid', 'true');
  // In use, it has a thicker frame of the same colour.
  await expect(phone).toHaveCSS('outline', /^rgb\(247, 71, 93\) solid [1-9]/);
  await phone.fill('0612345678');
  await expect(error).toBeHidden();
  // Passes whether the attribute is removed or set to false.
  await expect(phone).not.toHaveAttribute('aria-invalid', 'true');
});

test('the eye shows a secret and says so', async ({ page }) => {
  const secret = field(page, 'Mot de passe');
  const eye = page.getByRole('switch', { name: 'Afficher : Mot de passe' });
  await expect(eye).not.toBeChecked();
  await expect(secret).toHaveAttribute('type', 'password');
  await eye.click();
  await expect(eye).toBeChecked();
  await expect(secret).not.toHaveAttribute('type', 'password');
});
