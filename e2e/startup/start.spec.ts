/*
 * Covers how screens load, how they fit into low windows, and how the browser's history moves
 * through the app. The tests on fit compare the boxes and opacity of what is drawn, since an
 * element can be present and still be covered or cut off. Those on Back all begin with the login
 * form open over the welcome view, and end by checking that the next step leaves the app.
 */
import type { Page } from '@playwright/test';
import { button, expect, test } from '../setup/fixtures.ts';

test('a development build opens any screen by its id', async ({ open }) => {
  const page = await open('FaqScreen');
  await expect(page.getByRole('heading', { name: 'Foire aux questions' })).toBeVisible();
});

test('a screen that the browser cannot fetch comes with the connection', async ({ page, open }) => {
  // Matches the name followed by a dash or a dot, so both `Introduction-abc.js` and
  // `Introduction.tsx` are caught. The same expression is handed to `unroute`, which has to find
  // the route again.
  const code = /\/Introduction[-.]/;
  await page.route(code, (route) => route.abort());
  await open('Introduction');
  await expect(page.getByRole('progressbar')).toBeVisible();
  await page.unroute(code);
  await expect(page.getByText('Passer l’intro')).toBeVisible();
});

test('a screen scrolls in a window that is too low for it', async ({ page, open }) => {
  await page.setViewportSize({ width: 360, height: 480 });
  await open('Login', { data: true });
  const help = page.getByRole('button', { name: 'Contactez-nous' });
  await expect(help).not.toBeInViewport();
  // The wheel acts where the mouse stands, so it is first put in the middle of the 360 by 480
  // window, over the screen that should scroll.
  await page.mouse.move(180, 240);
  // It hears nothing in its first moment.
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(help).toBeInViewport({ timeout: 200 });
  }).toPass();
});

test.describe('in a low window', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('the sun of the first screen stands below the logo', async ({ page, open }) => {
    await open();
    const sun = await page.locator('circle').first().boundingBox();
    const logo = await page.locator('svg').nth(1).boundingBox();
    // The lower edge of the logo, its top plus its height, has to lie above the top of the sun.
    expect(logo!.y + logo!.height).toBeLessThan(sun!.y);
  });

  test('a product shows whole, and no text behind its dots', async ({ page, open }) => {
    await open('Login');
    await button(page, 'Menu').click();
    await button(page, 'Offres de produits Lumo Assurance').click();
    // Takes the first picture that follows the product's title in the document, wherever the two
    // are nested.
    const picture = page
      .getByText('Zazuz/Prévoyance')
      .locator('xpath=following::*[name()="svg"][1]');
    const shield = picture.locator('path').first();
    // If the shield began at or above the top edge of its picture, it would be cut off there.
    expect((await shield.boundingBox())!.y).toBeGreaterThan((await picture.boundingBox())!.y);
    // Opacity is not inherited as a computed value, so the text may report 1 inside a parent that
    // has faded out. Multiplying up to the root gives what is really seen: 1 × 0 = 0. Playwright's
    // own visibility check ignores opacity.
    const opacity = () =>
      page.getByText('Contactez-nous').evaluate((text) => {
        let seen = 1;
        for (let part: Element | null = text; part; part = part.parentElement) {
          seen *= Number(getComputedStyle(part).opacity);
        }
        return seen;
      });
    await expect.poll(opacity).toBe(0);
  });
});

test.describe('the browser’s Back', () => {
  const welcomeView = (page: Page) => button(page, 'Accéder à mon espace');
  const connect = (page: Page) => button(page, 'Me connecter');
  // A new page starts at `about:blank`, the entry before the app. Arriving there proves that Back
  // found no further step inside the app.
  const hasLeft = (page: Page) => expect.poll(() => page.url()).toBe('about:blank');

  test.beforeEach(async ({ page, open }) => {
    await open('Login');
    await welcomeView(page).click();
    await expect(connect(page)).toBeVisible();
  });

  test('takes one step back in the app at a time, then leaves it', async ({ page }) => {
    await button(page, 'Mot de passe oublié ?').click();
    await expect(connect(page)).toBeHidden();
    await page.goBack();
    await expect(connect(page)).toBeVisible();
    // The second step closes the form, and the menu opened afterwards adds a step of its own. One
    // more Back closes only the menu.
    await page.goBack();
    await expect(welcomeView(page)).toBeVisible();

    await button(page, 'Menu').click();
    await expect(button(page, 'À propos')).toBeVisible();
    await page.goBack();
    await expect(button(page, 'À propos')).toBeHidden();
    await expect(welcomeView(page)).toBeVisible();
    await page.goBack();
    await hasLeft(page);
  });

  test('passes over what the app has closed by itself', async ({ page }) => {
    await button(page, 'Contactez-nous').click();
    await expect(page.getByText('Appel Direct')).toBeVisible();
    // The two presses close the contact sheet and then the form. The single Back that follows must
    // leave at once and not replay either of them.
    await button(page, 'Retour').click();
    await button(page, 'Retour').click();
    await expect(welcomeView(page)).toBeVisible();
    await page.goBack();
    await hasLeft(page);
  });

  test('finds nothing to close after a reload', async ({ page }) => {
    // After a reload the form is gone, although it was opened as a step before. Back must not
    // spend a press on it.
    await page.reload();
    await expect(welcomeView(page)).toBeVisible();
    await page.goBack();
    await hasLeft(page);
  });

  test('is not undone by Forward', async ({ page }) => {
    await page.goBack();
    // Forward must not reopen the form that Back has closed, nor leave a step behind that the next
    // Back would have to pass.
    await page.goForward();
    await expect(welcomeView(page)).toBeVisible();
    await page.goBack();
    await hasLeft(page);
  });
});
