import type { Page } from '@playwright/test';
import { demoPassword } from '../../stand-in/members.ts';

/** Logs a demo member in by hand: the only way into the build that members get. */
export async function logIn(page: Page, open: () => Promise<Page>, phone: string): Promise<void> {
  await page.addInitScript(() => localStorage.setItem('FINISHED_INTRODUCTION', 'true'));
  await open();
  await page.getByText('Accéder à mon espace').click();
  await page.getByLabel('Numéro de téléphone').fill(phone);
  await page.getByLabel('Mot de passe', { exact: true }).fill(demoPassword);
  await page.getByRole('button', { name: 'Me connecter' }).click();
}
