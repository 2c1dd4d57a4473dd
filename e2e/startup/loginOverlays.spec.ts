/*
 * Opens what lies over the welcome view, namely the video library, the product offers and the call
 * centre, and checks that closing each leads back there. The first two are reached through the
 * menu, the call centre by its own button. Server answers, the clock and the replacement for
 * opening links are set up before the step that uses them, so that loading, failure and closing
 * hours can be produced at will.
 */
import type { Page } from '@playwright/test';
import { button, expect, test } from '../setup/fixtures.ts';
import { nameLinks } from '../setup/nameLinks.ts';

async function chooseInMenu(page: Page, entry: string) {
  await button(page, 'Menu').click();
  await button(page, entry).click();
}

const welcomeView = (page: Page) => button(page, 'Accéder à mon espace');

test.describe('the video library', () => {
  test('plays a video and comes back to its card', async ({ page, open, seen }) => {
    await open('Login');
    await chooseInMenu(page, 'Vidéothèque');
    await expect(page.getByLabel('1 / 12')).toBeVisible();
    // Climbs from the card to the nearest ancestor whose content is wider than itself, which is
    // the pager. Ten widths to the right of the first page is page 11, as the label below
    // confirms.
    await button(page, 'Découvrir Lumo Zazuz').evaluate((card) => {
      let pager = card;
      while (pager.scrollWidth <= pager.clientWidth) pager = pager.parentElement!;
      pager.scrollLeft = 10 * pager.clientWidth;
    });
    await expect(page.getByLabel('11 / 12')).toBeVisible();

    await button(page, 'Prendre rendez-vous avec un médecin').click();
    const video = page.locator('video');
    await expect(video).toHaveJSProperty('paused', false);
    await expect(video).toHaveJSProperty('muted', false);
    await expect(page.getByText(/^0:0\d \/ 0:06$/)).toBeVisible();
    const progress = page.getByRole('slider');
    // A click lands in the middle of the slider, so a video of 6 seconds jumps to second 3. It is
    // paused at once, before the value can move on.
    await progress.click();
    await button(page, 'Mettre en pause').click();
    await expect(progress).toHaveAttribute('aria-valuenow', '3');

    await page.keyboard.press('Escape');
    await expect(video).toBeHidden();
    await expect(page.getByLabel('11 / 12')).toBeVisible();
    // The list is fetched once: closing the player returns to the cards already loaded, on the
    // same page as before.
    expect(seen(/videotheques/)).toHaveLength(1);
    // Below the cards.
    await page.mouse.click(200, 820);
    await expect(welcomeView(page)).toBeVisible();
  });

  test('says when a video cannot be played, and tries again', async ({ page, open, disturb }) => {
    // `times: 1` makes only the first request for the video fail, so pressing play again can
    // succeed without a change to the server.
    disturb({ path: 'mp4', status: 404, times: 1 });
    await open('Login');
    await chooseInMenu(page, 'Vidéothèque');
    await button(page, 'Découvrir Lumo Zazuz').click();
    await expect(page.getByRole('alert')).toContainText('Une erreur est survenue');
    await button(page, 'Lire').click();
    await expect(page.locator('video')).toHaveJSProperty('paused', false);
    await expect(page.getByRole('alert')).toBeHidden();
  });

  test('opens nothing while it is empty', async ({ page, open, hold, seen }) => {
    // The empty list is held back so that the progress bar can be seen first. After the answer the
    // library closes by itself, without an error and without asking again.
    const answer = hold({ path: 'videotheques', status: 200, body: { data: [] } });
    await open('Login');
    await chooseInMenu(page, 'Vidéothèque');
    await expect(page.getByRole('progressbar')).toBeVisible();
    answer();
    await expect(welcomeView(page)).toBeVisible();
    expect(seen(/videotheques/)).toHaveLength(1);
    await expect(page.getByText('Une erreur est survenue')).toBeHidden();
  });
});

test.describe('in Arabic', () => {
  test.use({ locale: 'ar-MA' });

  test('a French text keeps to the side of the page', async ({ page, open }) => {
    await open('Login');
    await button(page, 'القائمة').click();
    await button(page, 'مكتبة الفيديو').click();
    // The title stays French in the Arabic interface. Its alignment must follow the page, which
    // reads from right to left, and not the language of the text.
    const title = page.getByText('Découvrir Lumo Zazuz');
    await expect(title).toHaveCSS('text-align', 'right');
    await expect(page.locator('html')).toHaveAttribute('lang', 'ar');
  });
});

test('the products lead to their form, or wait for another time', async ({ page, open }) => {
  await open('Login');
  await chooseInMenu(page, 'Offres de produits Lumo Assurance');
  await page.getByText('Je ne suis pas intéressé pour le moment').first().click();
  await expect(welcomeView(page)).toBeVisible();

  await chooseInMenu(page, 'Offres de produits Lumo Assurance');
  await expect(page.getByText('Pas maintenant').first()).toBeVisible();
  // A mouse turns the page as a finger does.
  await page.getByText('Zazuz/Prévoyance').hover();
  await page.mouse.down();
  await page.mouse.move(20, 300, { steps: 4 });
  await page.mouse.up();
  await expect(page.getByLabel('2 / 5')).toBeVisible();
  // The second of five pages offers the car insurance. The product chosen here has to arrive in
  // the form already filled in, which its button's name shows.
  await button(page, 'Je suis intéressé : Automobile').click();
  await expect(page.getByRole('heading', { name: 'Demande de rappel' })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Produit.*Automobile$/ })).toBeVisible();
});

test.describe('the call centre', () => {
  test.use({ build: 'production' });

  // Each row fixes a moment and says whether somebody answers then. The times are in UTC, which in
  // Morocco makes them 11:00 and 13:00, so the Sunday is closed for its day and not for a late
  // hour.
  for (const [day, time, isOpen] of [
    ['on a Tuesday morning', '2024-01-16T10:00:00Z', true],
    ['on a Sunday', '2024-01-21T12:00:00Z', false],
  ] as const) {
    test(`${day}: ${isOpen ? 'is called' : 'is closed'}`, async ({ page, open, seen }) => {
      // The clock and the link replacement both have to be in place before `open`: the replacement
      // is a script that runs only in documents loaded after it was added.
      await page.clock.install({ time: new Date(time) });
      await nameLinks(page);
      await open();
      await page.getByText('Passer l’intro').click();
      await button(page, 'Contactez-nous').click();
      await expect(page.getByText(isOpen ? 'Disponible' : 'Indisponible')).toBeVisible();
      // While the centre is closed the button may not accept a click, and Playwright would wait
      // for it until the test times out. `force` skips that wait, so the test can show that
      // pressing has no effect.
      await page.getByText('Appeler').click({ force: !isOpen });
      const calls = () =>
        seen(/device\/events/).filter(({ body }) => /Appeler/.test(JSON.stringify(body)));
      // The title holds the address that the page tried to open, so this proves the call without a
      // telephone. When closed, the title must never have become such an address.
      if (isOpen) await expect(page).toHaveTitle('tel:0500000001');
      await expect.poll(calls).toHaveLength(isOpen ? 1 : 0);
      await page.keyboard.press('Escape');
      await expect(welcomeView(page)).toBeVisible();
      if (!isOpen) await expect(page).not.toHaveTitle(/tel/);
    });
  }
});
