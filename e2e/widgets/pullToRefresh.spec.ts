/*
 * Counts the requests for the list to show that it is asked for again, first by pulling it down
 * and then by its button. The count rises from 1 to 2 to 3, so a gesture that asks twice fails as
 * well.
 */
import { expect, test } from '../setup/fixtures.ts';

test('a list that is pulled down is asked for again', async ({ page, open, standIn, seen }) => {
  // Or biometric login is offered, over the list.
  standIn.world.device.sensor.kind = 'none';
  await open('Home', { member: '0600000001' });
  await page.getByRole('tab', { name: 'Devis' }).click();
  await expect(page.getByText('Frais engagés').first()).toBeVisible();
  const asked = () => seen(/declarationsParType/);
  expect(asked()).toHaveLength(1);
  // What has only just come takes no mouse yet.
  await expect(async () => {
    await page.mouse.move(200, 400);
    await page.mouse.down();
    await page.mouse.move(200, 500, { steps: 10 });
    await page.mouse.up();
    // The short limit lets a pull that had no effect be tried again soon. Two requests from one
    // pull would never pass, since the count cannot return to 2.
    await expect.poll(asked, { timeout: 500 }).toHaveLength(2);
  }).toPass();

  const refresh = page.getByRole('button', { name: 'Actualiser la liste' });
  await refresh.press('Enter');
  await expect.poll(asked).toHaveLength(3);
});
