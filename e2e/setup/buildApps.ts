import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';
import { promisify } from 'node:util';
import { standInSettings } from '../../stand-in/settings.ts';

/** The browser builds that the journeys run with. */
export const builds = {
  /** Opens any screen by its id. */
  development: 'dist/development',
  /** What members get: the gates at start hold, analytics events are sent. */
  production: 'dist/production',
};

async function build(folder: string, settings: object, ...flags: string[]): Promise<void> {
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', folder, ...flags];
  const environment = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' };
  await promisify(execFile)('npx', args, {
    env: { ...process.env, ...environment, ...standInSettings(''), ...settings },
  });
}

/** Builds both, unless KEEP_BUILDS is set and they are there. */
export default async function buildApps(): Promise<void> {
  if (process.env.KEEP_BUILDS && Object.values(builds).every(existsSync)) return;
  await build(builds.development, {}, '--dev');
  await build(builds.production, { IS_PRODUCTION: 'true' });
}
