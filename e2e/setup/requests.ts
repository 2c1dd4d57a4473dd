import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import { button, field } from './fixtures.ts';

export const yesterday = dayjs().subtract(1, 'day');

/**
 * For `beforeEach`: whenever a bubble is in the way, its "OK" is pressed. One that a sheet has come
 * over can't be, and need not.
 */
export const closeBubbles = (page: Page) =>
  page.addLocatorHandler(
    page.getByText('Important à savoir !').first(),
    () =>
      button(page, 'OK')
        .last()
        .click({ timeout: 2000 })
        .catch(() => undefined),
    { noWaitAfter: true },
  );

/** The beneficiary of a claim or of a quote, and what the sheet's button says. */
export async function chooseBenifit(page: Page, name: string, confirm = 'Confirmer') {
  await page.getByRole('radio', { name }).click();
  await page.getByRole('dialog').getByRole('button', { name: confirm }).click();
}

/** The details of the care, up to the documents. */
export async function fillCare(page: Page, fees: string) {
  await page.getByRole('button', { name: /^Nature/ }).click();
  await page.getByRole('radio', { name: 'Dentaire' }).click();
  await field(page, 'Nom du médecin traitant').fill('Dr Mohammed Amine Benchekroun');
  await field(page, 'Date de la consultation').fill(yesterday.format('DD-MM-YYYY'));
  await field(page, fees).fill('150,5');
  await button(page, 'Continuer').click();
}
