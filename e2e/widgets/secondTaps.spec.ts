/*
 * Checks that a second tap, landing while the screen changes, does not act on what has just
 * appeared or on what lay beneath. The tests find where the risky target stands, if need be by
 * opening and closing it once, and then hand over to tapTwice. That function freezes the page's
 * clock, so the gap between the taps is exact. The clock must therefore be installed before a page
 * is opened, which the hook does. All cases run with a gap of 80 and of 280 ms.
 */
import type { Locator, Page } from '@playwright/test';
import { button, expect, quietHome, settled, test } from '../setup/fixtures.ts';

type Point = { x: number; y: number };

async function middleOf(target: Locator): Promise<Point> {
  // The box is null when the target is not visible; failing here is clearer than tapping at a
  // wrong place.
  const box = await target.boundingBox();
  if (!box) throw new Error('Not on the screen');
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** No finger comes down twice on the same spot. */
const drift = 6;

/**
 * Taps as a hurried finger does: the second tap comes `later`, when the first has changed what stands
 * there.
 */
async function tapTwice(page: Page, first: Locator, later: number, second?: Point) {
  // Waits until it has come to rest.
  await first.hover();
  // Measured before the first tap, because the target may be gone by the second.
  const place = await middleOf(first);
  // Jumps one second ahead by the page's own clock and stops there, so timers already due have
  // fired and no time passes except through runFor.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
  await page.mouse.click(place.x, place.y);
  await page.clock.runFor(later);
  // With no second point, the tap lands 6 pixels above the first: after (100, 300) comes (100,
  // 294).
  const { x, y } = second ?? { x: place.x, y: place.y - drift };
  // A raw click does not wait for a target: it hits whatever is there at that instant.
  await page.mouse.click(x, y);
  await page.clock.resume();
  // Whatever it has opened is there by then.
  await settled(page);
}

test.beforeEach(({ page }) => page.clock.install());

for (const later of [80, 280]) {
  test.describe(`${later} ms after a tap, another one`, () => {
    test('answers no pop-up, and presses nothing that was under it', async ({ page, showcase }) => {
      await showcase('popups');
      const popUp = page.getByRole('alertdialog');
      const remove = button(page, 'Supprimer');
      await button(page, 'delete').click();
      // The pop-up is opened once just to learn where its delete button will stand, then cancelled
      // so that the real attempt starts from a closed one.
      const place = await middleOf(remove);
      await page.getByText('Annuler').click();
      await expect(popUp).toBeHidden();

      await tapTwice(page, button(page, 'delete'), later, place);
      await expect(popUp).toBeVisible();
      // Here the pop-up is closing, and the second tap aims at the button that lies under it. The
      // point is measured before either tap, and the answer must remain 'supprimer'.
      await tapTwice(page, remove, later, await middleOf(page.getByText('question')));
      await expect(page.getByText('Réponse : supprimer')).toBeVisible();
      await expect(popUp).toBeHidden();
    });

    test('does not answer the next question of the same pop-up', async ({ page, showcase }) => {
      await showcase('popups');
      await button(page, 'two').click();
      await expect(page.getByRole('alertdialog')).toContainText('a.pdf');
      // Both taps fall on the same button. The first answers for a.pdf; had the second counted
      // too, the question about b.pdf would be gone.
      await tapTwice(page, button(page, 'Supprimer'), later);
      await expect(page.getByRole('alertdialog')).toContainText('b.pdf');
    });

    test('presses nothing in a sheet', async ({ page, showcase }) => {
      await showcase('sheets');
      await button(page, 'Ouvrir').click();
      const place = await middleOf(button(page, 'Appuis : 0'));
      await page.keyboard.press('Escape');
      await expect(page.getByText('Fermetures : 1')).toBeVisible();
      // The second tap aims at the counter inside the sheet, measured during the earlier opening,
      // and the count must stay at 0.
      await tapTwice(page, button(page, 'Ouvrir'), later, place);
      await expect(button(page, 'Appuis : 0')).toBeVisible();
    });

    test('opens no menu from where the way back stood', async ({ page, open }) => {
      await open('Login', { data: true });
      await tapTwice(page, button(page, 'Retour'), later);
      await expect(button(page, 'Accéder à mon espace')).toBeVisible();
      await expect(button(page, 'À propos')).toBeHidden();
    });

    test('leaves the questions of a theme, not the FAQ', async ({ page, open }) => {
      await open('Login');
      await button(page, 'Foire aux questions').click();
      await page.getByRole('button', { name: 'Contrat et bénéficiaires' }).click();
      await expect(button(page, 'Qui est couvert par mon contrat ?')).toBeVisible();
      await tapTwice(page, button(page, 'Retour'), later);
      // This text belongs to the list of themes, so seeing it shows that one step back was taken
      // and not two.
      await expect(page.getByText('Important à savoir')).toBeVisible();
    });

    test('leaves the doctors who were found, not the search', async ({
      page,
      open,
      standIn,
      disturb,
    }) => {
      // Called before the home screen opens, so that it is in force from the first load.
      quietHome({ standIn, disturb });
      await open('Home', { member: '0600000001' });
      await button(page, 'Rendez-vous médical en ligne').click();
      for (const [criterion, choice] of [
        ['Spécialité', 'Pédiatrie'],
        ['Ville', 'Casablanca'],
      ] as const) {
        await page.getByRole('button', { name: criterion }).click();
        await button(page, choice).click();
      }
      await button(page, 'Rechercher').click();
      await expect(button(page, 'Recentrer la carte')).toBeVisible();
      await tapTwice(page, button(page, 'Retour'), later);
      // An enabled search button shows that the search screen is still there and has kept both
      // criteria.
      await expect(button(page, 'Rechercher')).toBeEnabled();
    });

    test('forgets a member, and remembers nobody in his place', async ({ page, open }) => {
      // The remembered member must be in storage before the page's scripts run, or the login
      // screen would have nobody to forget.
      await page.addInitScript(() => {
        localStorage.setItem('username', '0600000001');
        const card = { adherentName: 'Salma Bennani', adherentPhoneNumber: '0600000001' };
        localStorage.setItem('principalBenifitInfos', JSON.stringify(card));
      });
      await open('Login');
      await tapTwice(page, button(page, 'Oublier ce membre'), later);
      // A ticked box would mean that the second tap fell through to the form that replaces the
      // member's card.
      await expect(page.getByLabel('Mémoriser mon identifiant')).not.toBeChecked();
    });

    test('closes a film, not the library behind it', async ({ page, open }) => {
      await open('Login');
      await button(page, 'Menu').click();
      await button(page, 'Vidéothèque').click();
      await button(page, 'Découvrir Lumo Zazuz').click();
      await expect(page.locator('video')).toBeVisible();
      await tapTwice(page, button(page, 'Fermer'), later);
      await expect(page.locator('video')).toBeHidden();
      // The library's own button must still be visible, which shows that the second tap did not
      // close the library as well.
      await expect(button(page, 'Découvrir Lumo Zazuz')).toBeVisible();
    });
  });
}
