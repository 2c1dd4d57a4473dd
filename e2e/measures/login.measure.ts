import type { Page } from '@playwright/test';
import { demoPassword } from '../../stand-in/members.ts';
import { test } from '../setup/fixtures.ts';
import { report } from './report.ts';

test.use({ build: 'production' });

type Login = {
  /** Milliseconds from the tap on "Me connecter" to the greeting of the home. */
  total: number;
  /** How much of that the app was not waiting for the servers. */
  own: number;
};

const timeOfLogin = (page: Page): Promise<Login> =>
  page.evaluate(
    () =>
      new Promise<Login>((resolve) => {
        let tap = 0;
        const options = { capture: true, once: true };
        // Capturing at the window comes before the handlers of the button itself, so the app's
        // work on the tap is counted too.
        window.addEventListener('click', () => (tap = performance.now()), options);
        const look = (now: number) => {
          if (!document.body.textContent.includes('Bonjour Salma')) {
            requestAnimationFrame(look);
            return;
          }
          const calls = performance
            .getEntriesByType('resource')
            .filter(
              ({ name, startTime }) => startTime > tap && /token$|zazidoriv\/home$/.test(name),
            )
            .slice(0, 2);
          // With calls of 310 and 320 ms in a total of 700, 70 ms are the app's own. Adding the
          // durations up takes the calls to run one after the other.
          const waited = calls.reduce((sum, { duration }) => sum + duration, 0);
          resolve({ total: now - tap, own: now - tap - waited });
        };
        requestAnimationFrame(look);
      }),
  );

test('the login, up to the greeting of the home', async ({ browser, standIn }) => {
  standIn.world.disturbances.add({ path: 'token$|zazidoriv/home$', delay: 300 });
  const logins: Login[] = [];
  for (let round = 0; round < 5; round += 1) {
    const context = await browser.newContext();
    const page = await context.newPage();
    await page.addInitScript(() => localStorage.setItem('FINISHED_INTRODUCTION', 'true'));
    await page.goto(standIn.address);
    await page.getByText('Accéder à mon espace').click();
    await page.getByLabel('Numéro de téléphone').fill('0600000001');
    await page.getByLabel('Mot de passe', { exact: true }).fill(demoPassword);
    // Started but not awaited: the listener has to be there before the tap, and the greeting only
    // comes after it, so awaiting it here would never end.
    const login = timeOfLogin(page);
    await page.getByRole('button', { name: 'Me connecter' }).click();
    logins.push(await login);
    await context.close();
  }
  // The best of all: whatever else the machine does only makes them longer.
  const best = logins.reduce((one, other) => (other.own < one.own ? other : one));
  report(
    'Login',
    `${Math.round(best.total)} ms, ${Math.round(best.own)} of them the app’s own`,
    '100',
  );
});
