import type { Page } from '@playwright/test';
import { expect, sheet, sheetGone } from './fixtures.ts';

export const map = (page: Page) => page.locator('.map');

export async function chooseCity(page: Page, name: string) {
  await page.getByRole('button', { name: 'Sélectionner une ville' }).click();
  await sheet(page).getByRole('button', { name }).click();
  await sheetGone(page);
}

/** Pulls what was found up to its full height, by keyboard. In its first moment the sheet hears nothing. */
export async function raiseResults(page: Page) {
  const count = sheet(page).getByText(/trouvée/i);
  const top = async () => (await count.boundingBox())?.y;
  await expect(async () => {
    await page.keyboard.press('Tab');
    await expect.poll(top, { timeout: 700 }).toBeLessThan(600);
  }).toPass();
}
