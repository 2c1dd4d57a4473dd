import { defineConfig, devices } from '@playwright/test';
import { findChromium } from './tools/chromium.mjs';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  globalSetup: './e2e/setup/buildApps.ts',
  fullyParallel: true,
  workers: 4,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  projects: [
    { name: 'journeys', testMatch: '**/*.spec.ts' },
    // Alone on the machine, after the others.
    { name: 'measures', testMatch: '**/*.measure.ts', dependencies: ['journeys'] },
  ],
  use: {
    ...devices['Pixel 7'],
    viewport: { width: 390, height: 844 },
    locale: 'fr-MA',
    timezoneId: 'Africa/Casablanca',
    launchOptions: { executablePath: findChromium() },
    screenshot: 'only-on-failure',
  },
});
