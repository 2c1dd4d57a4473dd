import { devices } from '@playwright/test';
import { findChromium } from '../../tools/chromium.mjs';

/** The phone that the browser plays, and where its owner lives. */
export const phone = {
  ...devices['Pixel 7'],
  viewport: { width: 390, height: 844 },
  locale: 'fr-MA',
  timezoneId: 'Africa/Casablanca',
  launchOptions: { executablePath: findChromium() },
};
