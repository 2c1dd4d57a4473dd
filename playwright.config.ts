import { defineConfig } from '@playwright/test';
import { phone } from './e2e/setup/phone.ts';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  globalSetup: './e2e/setup/buildApps.ts',
  fullyParallel: true,
  workers: 4,
  // Enough for a machine that does much else besides.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  // One that passes only then is listed as flaky: a race to look at.
  retries: 1,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  use: { ...phone, screenshot: 'only-on-failure' },
});
