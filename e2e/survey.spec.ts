import type { Page } from '@playwright/test';
import { expect, test } from './setup/journey.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

const ask = async (page: Page) => {
  await button(page, 'Demander l’avis').click();
  await expect(page.getByText('Evaluez votre expérience')).toBeVisible();
};

test.beforeEach(async ({ page, standIn }) => {
  await page.clock.install();
  await page.goto(`${standIn.address}/?showcase=csat`);
  await button(page, 'Commencer le parcours').click();
});

test('an answer reaches the insurer once, whole, and is thanked for', async ({ page, seen }) => {
  await page.clock.runFor(7000);
  await ask(page);
  await button(page, '5 / 5').click();
  await button(page, '4 / 5').click();
  await page.getByPlaceholder('Commentaire facultatif').fill('Très clair');
  await page.getByText('Envoyer').dblclick();
  await expect(page.getByText('Merci pour')).toBeVisible();
  expect(seen(/csat\/rate/)).toHaveLength(1);
  expect(seen(/csat\/rate/)[0]?.body).toMatchObject({
    journey: 'FAQ',
    rating: 4,
    message: 'Très clair',
    journeyDuration: expect.any(Number),
  });
  await expect(page.getByText('Appels : à fermer, fermé, retour')).toBeVisible();
  await expect(page.getByText('Merci pour')).toBeHidden();
});
