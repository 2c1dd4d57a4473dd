/*
 * Checks pop-ups that demand an answer, then the errors of failed calls, which are shown in the
 * same way. In the second group the tests make a call fail, read the error code and follow its
 * button to the screen that suits the member. Focus, the spinner and the requests sent are checked
 * along the way, because each must change at a set moment.
 */
import { button, expect, test } from '../setup/fixtures.ts';

test('a pop-up goes only by its buttons', async ({ page, showcase }) => {
  await showcase('popups');
  await button(page, 'delete').click();
  const popUp = page.getByRole('alertdialog', { name: 'Suppression du fichier' });
  await expect(popUp).toContainText('ordonnance-mars.pdf');
  await expect(popUp.getByRole('heading')).toBeFocused();
  // Neither a press outside nor Escape counts as an answer, so the pop-up must outlast both.
  await page.mouse.click(5, 5);
  await page.keyboard.press('Escape');
  await expect(popUp).toBeVisible();
  await page.getByText('Annuler').click();
  await expect(popUp).toBeHidden();
  await expect(page.getByText('Réponse : annuler')).toBeVisible();
  await expect(button(page, 'delete')).toBeFocused();
});

test.describe('a failed call', () => {
  test.beforeEach(({ showcase }) => showcase('errors'));

  test('shows its error at the moment when the spinner goes', async ({ page, hold }) => {
    await button(page, 'Connecter 0600000002').click();
    await expect(page.getByText('connecté')).toBeVisible();
    // The call is kept waiting until answer() is called, which gives the spinner time to be seen.
    // It must be held before the button sends the call.
    const answer = hold({ path: '/home', status: 500 });
    await button(page, 'Appeler').click();
    await expect(page.getByRole('progressbar')).toBeVisible();
    answer();
    await expect(page.getByText('A8000')).toBeVisible();
    await expect(page.getByRole('progressbar')).toBeHidden();
    await page.getByText('Réessayer plus tard').click();
    await expect(page.getByText('A8000')).toBeHidden();
  });

  // Without a login the member is a visitor and ends on the login screen; the two accounts each
  // have a home of their own.
  for (const [login, home] of [
    [null, 'Login'],
    ['0600000001', 'Home'],
    ['0600000002', 'amcHome'],
  ]) {
    test(`leads ${login ?? 'a visitor'} to ${home}`, async ({ page }) => {
      if (login) await button(page, `Connecter ${login}`).click();
      // Waits for the login to take effect before the error, since the way home depends on who is
      // connected.
      await expect(page.getByText(login ? 'connecté' : 'État')).toBeVisible();
      await button(page, 'Erreur du serveur').click();
      await page.getByText('Accueil').click();
      await expect(page.getByText(`Écran ${home}`, { exact: true })).toBeVisible();
      await expect(page.getByText('A8000')).toBeHidden();
    });
  }

  test('of an expired session ends the session, here and there', async ({
    page,
    standIn,
    seen,
  }) => {
    await button(page, 'Connecter 0600000001').click();
    await expect(page.getByText('connecté')).toBeVisible();
    // Both are expired, so the session cannot be renewed and the call must fail for good.
    standIn.world.accounts.expire('access');
    standIn.world.accounts.expire('refresh');
    await button(page, 'Appeler').click();
    await expect(page.getByText('Session expirée').last()).toBeVisible();
    // The server is told after the member presses OK, not when the error appears. The later check
    // polls, because the screen may change before the request leaves.
    expect(seen(/logout/)).toHaveLength(0);
    await page.getByText('OK', { exact: true }).click();
    await expect(page.getByText('Écran Login')).toBeVisible();
    await expect.poll(() => seen(/logout/)).toHaveLength(1);
    // The pattern asks for at least one character, so an empty token fails.
    expect(seen(/logout/)[0]?.body).toMatchObject({ refresh_token: expect.stringMatching(/./) });
  });
});
