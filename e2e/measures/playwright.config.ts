import { defineConfig } from '@playwright/test';
import { phone } from '../setup/phone.ts';

/** `npm run measure`: alone on the machine, one after the other. */
export default defineConfig({
  use: phone,
  reporter: 'list',
  testDir: '.',
  testMatch: '*.measure.ts',
  outputDir: '../../test-results',
  globalSetup: './buildApps.ts',
  workers: 1,
  timeout: 180_000,
});
