import type { Locator } from '@playwright/test';
import type { World } from '../../stand-in/world';

/**
 * Presses a button that asks for a finger, which the sensor does not know. The next one is the
 * member's again: an answer that came later would let this one pass.
 */
export async function declineSensor(button: Locator, { device: { sensor } }: World): Promise<void> {
  sensor.passes = false;
  const refusal = button.page().waitForResponse(/sensor\/prompt/);
  await button.click();
  await refusal;
  sensor.passes = true;
}
