/*
 * Checks the side menu of the login screen in a language read from the left and one read from the
 * right: where it slides in, which gestures close it, and which way its pictures face. One table
 * drives both languages, and its sign `outwards` turns swipes, distances and sides around, so the
 * tests themselves are written once. Two more tests cover the call centre and dragging with a
 * mouse.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../setup/fixtures.ts';

/** Drags a finger sideways over the middle of the window. */
async function swipe(page: Page, way: number) {
  // Touches are sent through the DevTools protocol, since Playwright's mouse would raise mouse
  // events. This ties the helper to Chromium.
  const touch = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    touch.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: x === undefined ? [] : [{ x, y: 400 }],
    });
  await send('touchStart', 200);
  // Ten small moves make a drag out of it: with way = 160 the finger goes through 216 and 232 up
  // to 360.
  for (let step = 1; step <= 10; step++) await send('touchMove', 200 + (way * step) / 10);
  await send('touchEnd');
}

/** On which side of a picture its first circle stands: -1 for the left, 1 for the right. */
const sideOfCircle = (picture: Locator) =>
  picture.evaluate((whole) => {
    const middle = (element: Element) => {
      const { x, width } = element.getBoundingClientRect();
      return x + width / 2;
    };
    // Compares the middle of the circle with the middle of the picture. A circle centred at 10 in
    // a picture centred at 20 gives Math.sign(-10) = -1, the left.
    return Math.sign(middle(whole.querySelector('circle')!) - middle(whole));
  });

// `outwards` is the side the menu comes from and leaves to: -1 is left for French, 1 is right for
// Arabic.
for (const [locale, menu, entry, films, outwards] of [
  ['fr-MA', 'Menu', 'À propos', 'Vidéothèque', -1],
  ['ar-MA', 'القائمة', 'حول التطبيق', 'مكتبة الفيديو', 1],
] as const) {
  test.describe(locale, () => {
    test.use({ locale });

    test('its pictures read from the same side as its texts', async ({ page, open }) => {
      await open('Login');
      await page.getByRole('button', { name: menu, exact: true }).click();
      const head = page.getByRole('dialog').locator('svg').first();
      expect(await sideOfCircle(page.getByRole('button', { name: films }))).toBe(outwards);
      // The picture at the head has its circle on the opposite side from the one of the films, and
      // both change sides with the language.
      expect(await sideOfCircle(head)).toBe(-outwards);
    });

    test('the menu slides in where reading starts, and out in any way', async ({ open }) => {
      const page = await open('Login');
      const width = page.viewportSize()?.width ?? 0;
      const about = page.getByRole('button', { name: entry });
      // A spot 5 pixels from the edge across from the menu, where a click lands beside it.
      const beside = outwards === -1 ? width - 5 : 5;
      const closings = [
        () => page.mouse.click(beside, 300),
        () => page.keyboard.press('Escape'),
        () => swipe(page, 160 * outwards),
      ];
      for (const close of closings) {
        await page.getByRole('button', { name: menu, exact: true }).click();
        // Distance between the entry and the edge the menu comes from, 0 once it has slid in
        // completely. Without a box it gives null, and the poll tries again.
        const edge = async () => {
          const box = await about.boundingBox();
          return box && Math.round(outwards === -1 ? box.x : width - box.x - box.width);
        };
        await expect.poll(edge).toBe(0);
        // A swipe further inwards must leave the menu open; the closing that follows is what makes
        // it go.
        await swipe(page, -160 * outwards);
        await expect(about).toBeVisible();
        await close();
        await expect(about).toBeHidden();
      }
    });
  });
}

test('the call centre opens once the menu has gone', async ({ open }) => {
  const page = await open('Login');
  await page.getByRole('button', { name: 'Menu', exact: true }).click();
  await page.getByRole('button', { name: 'Contactez-nous' }).click();
  await expect(page.getByText('Appel Direct')).toBeVisible();
  // The entry belongs to the menu, so its absence shows that the menu has made way for the call
  // centre.
  await expect(page.getByText('À propos')).toBeHidden();
});

test('a mouse that drags the menu presses none of its entries', async ({ open }) => {
  const page = await open('Login');
  await page.getByRole('button', { name: 'Menu', exact: true }).click();
  const about = page.getByRole('button', { name: 'À propos' });
  // The menu has to stand still before it is grabbed, or the position taken below would already be
  // out of date.
  await expect.poll(async () => (await about.boundingBox())?.x).toBe(0);
  await about.hover();
  await page.mouse.down();
  const { y = 0, height = 0 } = (await about.boundingBox()) ?? {};
  await page.mouse.move(130, y + height / 2, { steps: 5 });
  // Held still before it lets go, or the menu would follow its speed.
  await page.waitForTimeout(100);
  await page.mouse.move(129, y + height / 2);
  await page.mouse.up();
  // The menu slides back to the edge with its entry still there, so letting go over it did not
  // count as a press.
  await expect.poll(async () => (await about.boundingBox())?.x).toBe(0);
});
