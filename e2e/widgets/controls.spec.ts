/*
 * Exercises buttons, choices, tick boxes, the spinner, the tooltip and the guided tour on two
 * showcase pages. Most checks read a counter of presses on the page, which tells whether a press
 * reached its owner. Where something covers the page, the tests click at coordinates, so that the
 * press falls on whatever is on top.
 */
import type { Page } from '@playwright/test';
import { button, expect, test } from '../setup/fixtures.ts';

test('controls report presses and leave their state to their owner', async ({ page, showcase }) => {
  await showcase('controls');
  await page.getByRole('button', { name: 'Touchable' }).click();
  // Force skips the wait for the button to be enabled, which would otherwise run out of time. The
  // press must not count: the total of 2 comes from the buttons before and after it.
  await page.getByRole('button', { name: 'Désactivé' }).click({ force: true });
  await page.getByRole('button', { name: 'Continuer' }).click();
  await expect(page.getByText('Appuis : 2')).toBeVisible();

  const first = page.getByRole('radio', { name: 'Choix 0' });
  const second = page.getByRole('radio', { name: 'Choix 1' });
  await second.click();
  await expect(second).toBeChecked();
  await expect(first).not.toBeChecked();

  const consents = page.getByRole('checkbox', {
    name: "J'ai lu et j'accepte les mentions légales",
  });
  // Both boxes bear the same name and are told apart by position. Each gets one click, and they
  // must end in opposite states.
  await consents.first().click();
  await consents.last().click();
  await expect(consents.first()).toBeChecked();
  await expect(consents.last()).not.toBeChecked();
});

test('a keyboard ticks, and hears which buttons do nothing', async ({ page, showcase }) => {
  await showcase('controls');
  const consent = page.getByRole('checkbox').first();
  await consent.focus();
  await page.keyboard.press(' ');
  await expect(consent).toBeChecked();

  // Unlike an assertion, all() does not wait for matches. The tick checked above ensures that the
  // page is already there.
  const [ready, grey] = await button(page, 'Envoyer').all();
  await expect(ready!).toBeEnabled();
  await expect(grey!).toBeEnabled();
  await expect(button(page, 'Télécharger')).toBeDisabled();
});

test('while only the body waits, the way back works', async ({ page, showcase }) => {
  await showcase('controls');
  const body = button(page, 'Corps');
  await body.click();
  await button(page, 'Attente du corps').click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(body).toBeHidden();
  await button(page, 'Quitter').click();
  // One press came from the body and one from the way back; the button that starts the wait is not
  // counted. The same button then ends the wait, and the body's next press makes 3.
  await expect(page.getByText('Appuis : 2')).toBeVisible();
  await button(page, 'Attente du corps').click();
  await body.click();
  await expect(page.getByText('Appuis : 3')).toBeVisible();
});

test('the spinner takes every touch and the back button', async ({ page, showcase }) => {
  await showcase('controls');
  await page.getByText('Chargement').click();
  await page.keyboard.press('Escape');
  await page.mouse.click(60, 65);
  // Must be seen after the key and the click, to show that neither sent the spinner away. It then
  // goes by itself, with the counter still at 0.
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(page.getByText('Appuis : 0')).toBeVisible();
});

test('a button with a tooltip can be pressed once its owner has hidden it', async ({
  page,
  showcase,
}) => {
  await showcase('guides');
  await page.getByText('Aide du bouton').click();
  const bubble = page.getByText('Pensez à préparer');
  await expect(bubble).toBeVisible();
  const title = await page.getByText('Joindre').boundingBox();
  if (!title) throw new Error('The button is not shown');
  const onTitle = [title.x + 5, title.y + 5] as const;
  // A click through the locator would wait until the button is uncovered. The raw mouse presses at
  // its place while the tooltip is still up, and the counter must stay at 0.
  await page.mouse.click(...onTitle);
  await bubble.click();
  await expect(bubble).toBeVisible();
  await page.mouse.click(10, 10);
  await expect(bubble).toBeHidden();
  await expect(page.getByText('Appuis : 0')).toBeVisible();
  await button(page, 'Joindre').click();
  await expect(page.getByText('Appuis : 1')).toBeVisible();
});

/** Whether the backdrop leaves the middle of a tile clear. */
const isClear = (page: Page, tile: string) =>
  page.evaluate((text) => {
    // Takes the innermost div whose whole text is the tile's name; its parent is measured as the
    // tile.
    const element = [...document.querySelectorAll('div')].find(
      ({ textContent, childElementCount }) => textContent === text && childElementCount === 0,
    );
    const place = element?.parentElement?.getBoundingClientRect();
    // With the even-odd rule an inner outline cuts a hole in the backdrop, so a point outside the
    // fill is a point left clear. The test takes the path's coordinates to be those of the page.
    const backdrop = document.querySelector<SVGPathElement>('path[fill-rule="evenodd"]');
    // Null equals neither true nor false, so both polls keep waiting while the tile or the
    // backdrop is absent.
    if (!place || !backdrop) return null;
    const middle = new DOMPoint(place.x + place.width / 2, place.y + place.height / 2);
    return !backdrop.isPointInFill(middle);
  }, tile);

// The same tour runs once in a left-to-right and once in a right-to-left language, where the tiles
// may stand elsewhere.
for (const [locale, next, end] of [
  ['fr-MA', 'Suivant', 'J’accède'],
  ['ar-MA', 'التالي', 'الدخول'],
] as const) {
  test.describe(locale, () => {
    test.use({ locale });

    test('the tour moves its highlight over the real widgets', async ({ page, showcase }) => {
      await showcase('guides');
      await page.getByText('Visite').click();
      for (const [step, tile] of ['Tuile 1', 'Tuile 2', 'Tuile 3'].entries()) {
        await expect.poll(() => isClear(page, tile)).toBe(true);
        // Another tile must be covered at the same time, or a backdrop with no fill at all would
        // pass. The first step looks at tile 2, the later ones at tile 1.
        await expect.poll(() => isClear(page, step === 0 ? 'Tuile 2' : 'Tuile 1')).toBe(false);
        // A press beside the highlight must not advance the tour, or the next round would find the
        // wrong tile clear.
        await page.mouse.click(10, 10);
        await page.getByText(next).click();
      }
      await page.getByText(end).click();
      await expect(page.getByText('Fins : 1')).toBeVisible();
      await expect(page.getByText(end)).toBeHidden();
    });
  });
}
