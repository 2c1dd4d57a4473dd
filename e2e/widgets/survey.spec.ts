/*
 * Checks when the survey is shown, what it sends and when the journey is told that it is over.
 * Each test opens the `csat` showcase and waits for the answer on eligibility, then goes through
 * the survey. The `Fins` label counts the ends, and `seen` gives the ratings that were sent.
 */
import type { Page } from '@playwright/test';
import { button, expect, test } from '../setup/fixtures.ts';

const question = (page: Page) => page.getByText('Evaluez votre expérience');
const heart = (page: Page, rating: number) => page.getByRole('radio', { name: `${rating} / 5` });
const thanks = (page: Page) => page.getByText('Merci pour');

/** How often the journey was told that it is over. */
const expectEnds = (page: Page, ends: number) =>
  expect(page.getByText('Fins :')).toHaveText(`Fins : ${ends}`);

test.beforeEach(async ({ page, showcase }) => {
  // The wait is set up before the page is opened, or a quick answer could pass unnoticed.
  const surveys = page.waitForResponse(/csat\/eligibility/);
  await showcase('csat');
  await surveys;
});

test('an answer reaches the insurer once, whole, and is thanked for before the end', async ({
  page,
  seen,
}) => {
  // Over a second passes first, so the duration is above zero even if it is counted in whole
  // seconds.
  await page.waitForTimeout(1100);
  await button(page, 'Terminer').dblclick();
  await heart(page, 5).click();
  // The later heart replaces the first: the rating sent is 4, not 5.
  await heart(page, 4).click();
  await page.getByPlaceholder('Commentaire facultatif').fill('Très clair');
  await page.getByText('Envoyer').dblclick();
  await expect(thanks(page)).toBeVisible();
  await expectEnds(page, 0);
  await expect(thanks(page)).toBeHidden();
  await expectEnds(page, 1);
  const answers = seen(/csat\/rate/).map(({ body }) => body);
  expect(answers).toMatchObject([{ journey: 'CREATE_AMC', rating: 4, message: 'Très clair' }]);
  expect((answers[0] as { journeyDuration: number }).journeyDuration).toBeGreaterThan(0);
});

test('a refusal ends the journey once, and the member is not asked again', async ({
  page,
  seen,
}) => {
  await button(page, 'Terminer').click();
  await page.getByText('Pas maintenant').dblclick();
  await expect(question(page)).toBeHidden();
  await expectEnds(page, 1);

  await page.waitForTimeout(600);
  await button(page, 'Terminer').dblclick();
  // The count goes from 1 to 2 despite the double click. The pause leaves time for a third end, or
  // the question, to turn up.
  await page.waitForTimeout(600);
  await expect(question(page)).toBeHidden();
  await expectEnds(page, 2);
  expect(seen(/csat\/rate/)).toHaveLength(0);
});

test('an answer that could not be sent is not thanked for', async ({ page, disturb, seen }) => {
  disturb({ path: 'csat/rate', status: 500 });
  await button(page, 'Terminer').click();
  await heart(page, 1).click();
  await page.getByText('Envoyer').click();
  await expectEnds(page, 1);
  // `toBeHidden` passes at once when nothing is there, so late thanks need time to appear.
  await page.waitForTimeout(600);
  expect(seen(/csat\/rate/)).toHaveLength(1);
  await expect(thanks(page)).toBeHidden();
});

test('a survey that is offered on the way comes a second later', async ({ page }) => {
  await button(page, 'Demander l’avis').click();
  await page.waitForTimeout(500);
  await expect(question(page)).toBeHidden();
  await expect(question(page)).toBeVisible();
});

test('thanks end with the screen', async ({ page }) => {
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  await button(page, 'Terminer').click();
  await heart(page, 3).click();
  await page.getByText('Envoyer').click();
  await expect(thanks(page)).toBeVisible();
  await page.evaluate(() => window.dispatchEvent(new Event('leave')));
  await expect(thanks(page)).toBeHidden({ timeout: 1000 });
  // A timer left over from the thanks would have run by now, and shown itself as an end or a page
  // error.
  await page.waitForTimeout(4000);
  await expectEnds(page, 0);
  expect(errors).toEqual([]);
});
