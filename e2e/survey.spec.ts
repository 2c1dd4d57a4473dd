/*
 * Drives the satisfaction survey in its showcase and judges it by two records: the line of calls
 * printed on the page and the requests sent to csat/rate. The hook starts a journey and opens the
 * survey, so each test begins with the question on show. The line is compared whole and is not
 * cleared between steps, so a doubled, missing or misplaced call fails the test.
 */
import type { Page } from '@playwright/test';
import { button, expect, test } from './setup/journey.ts';

const heart = (page: Page, rating: number) => page.getByRole('radio', { name: `${rating} / 5` });
const thanks = (page: Page) => page.getByText('Merci pour');

/** The survey calls its screen: to close the sheet, once it is closed, and to go back. */
const expectCalls = (page: Page, ...calls: string[]) =>
  expect(page.getByText('Appels :')).toHaveText(`Appels : ${calls.join(', ')}`);

test.beforeEach(async ({ page, showcase }) => {
  await showcase('csat');
  await button(page, 'Commencer le parcours').click();
  // More than a second must pass between the start of the journey and the survey, or the duration
  // checked in the first test could come out as 0.
  await page.waitForTimeout(1100);
  await button(page, 'Demander l’avis').click();
  await expect(page.getByText('Evaluez votre expérience')).toBeVisible();
});

test('an answer reaches the insurer once, whole, and is thanked for', async ({ page, seen }) => {
  await heart(page, 5).click();
  await heart(page, 4).click();
  await page.getByPlaceholder('Commentaire facultatif').fill('Très clair');
  // Two quick presses must give one request: toMatchObject also compares the length of an array,
  // so a second answer would fail below, as would the first rating, 5.
  await page.getByText('Envoyer').dblclick();
  await expect(thanks(page)).toBeVisible();
  await expectCalls(page, 'à fermer', 'fermé', 'retour');
  await expect(thanks(page)).toBeHidden();
  // Checked again once the thanks are gone, because their end must add no call.
  await expectCalls(page, 'à fermer', 'fermé', 'retour');
  const answers = seen(/csat\/rate/).map(({ body }) => body);
  expect(answers).toMatchObject([{ journey: 'FAQ', rating: 4, message: 'Très clair' }]);
  expect(answers[0]).toHaveProperty('journeyDuration', expect.any(Number));
  expect((answers[0] as { journeyDuration: number }).journeyDuration).toBeGreaterThan(0);
});

test('a refusal ends it once, whichever way', async ({ page, seen }) => {
  await page.getByText('Pas maintenant').dblclick();
  await expectCalls(page, 'à fermer', 'retour', 'fermé');

  await button(page, 'Demander l’avis').click();
  await expect(page.getByText('Pas maintenant')).toBeVisible();
  await page.waitForTimeout(300);
  // A press near the top, off the sheet's text, is the other way to refuse. The line still holds
  // the three calls of the first refusal, so 'fermé' and 'retour' make five.
  await page.mouse.click(195, 40);
  await expectCalls(page, 'à fermer', 'retour', 'fermé', 'fermé', 'retour');
  await page.waitForTimeout(500);
  await expectCalls(page, 'à fermer', 'retour', 'fermé', 'fermé', 'retour');
  expect(seen(/csat\/rate/)).toHaveLength(0);
});

test('an answer that could not be sent is not thanked for', async ({ page, disturb, seen }) => {
  disturb({ path: 'csat/rate', status: 500 });
  await heart(page, 1).click();
  await page.getByText('Envoyer').click();
  await expectCalls(page, 'à fermer', 'fermé', 'retour');
  // A check for absence passes at once, so thanks that come late need time to show up first.
  await page.waitForTimeout(600);
  expect(seen(/csat\/rate/)).toHaveLength(1);
  await expect(thanks(page)).toBeHidden();
});

test('thanks end with the screen', async ({ page }) => {
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  await heart(page, 3).click();
  await page.getByText('Envoyer').click();
  await expect(thanks(page)).toBeVisible();
  // The event goes straight to the button, without the wait for it to be uncovered that a click
  // would make.
  await button(page, 'Quitter').dispatchEvent('click');
  await expect(thanks(page)).toBeHidden({ timeout: 1000 });
  // Leaves time for a timer that outlived the screen to fire and raise an error.
  await page.waitForTimeout(4000);
  expect(errors).toEqual([]);
});
