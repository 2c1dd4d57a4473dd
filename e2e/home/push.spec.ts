/*
 * Follows a push message that must not be shown, because the phone forbids it or the page is
 * hidden: the badge still rises from 2 to 3, and no alert appears. Both tests wait for the 2
 * first, so that the message meets a home that has already counted its notifications.
 */
import { expect, test } from '../setup/fixtures.ts';

const member = '0600000001';
const message = { data: { title: 'Devis accordé', message: 'Consultez-le ici.' } };

test('a phone that may show no notifications stays quiet', async ({
  page,
  open,
  standIn,
  disturb,
}) => {
  const { push } = standIn.world.device;
  push.isPermitted = false;
  await open('Home', { member });
  await expect.poll(() => push.badge).toBe(2);
  disturb({ path: 'zazidoriv/notifications', status: 500 });
  push.send(message);
  await expect.poll(() => push.badge).toBe(3);
  await expect(page.getByRole('alert')).toBeHidden();
});

test('a message that comes in the background is counted, and the list asked for again', async ({
  page,
  open,
  standIn,
  disturb,
  seen,
}) => {
  const { push } = standIn.world.device;
  await open('Home', { member });
  await expect.poll(() => push.badge).toBe(2);
  // Makes the page believe it is in the background; the value is read when the message arrives, so
  // it has to be set before sending.
  await page.evaluate(() => Object.defineProperty(document, 'hidden', { value: true }));
  disturb({ path: 'zazidoriv/notifications', status: 500 });
  push.send(message);
  await expect.poll(() => push.badge).toBe(3);
  // One request comes from opening Home and one from the message, whose count stands even though
  // this second request fails. The `$` keeps longer paths out of the count.
  await expect.poll(() => seen(/zazidoriv\/notifications$/)).toHaveLength(2);
  await expect(page.getByRole('alert')).toBeHidden();
});
