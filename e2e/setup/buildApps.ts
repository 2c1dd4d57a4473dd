import { execFile } from 'node:child_process';
import { resolve } from 'node:path';
import { promisify } from 'node:util';
import { standInSettings } from '../../stand-in/settings.ts';

/** The browser builds that the tests run with. */
export const builds = {
  /** Opens any screen by its id, and the pages that show the shared widgets. */
  development: process.env.DEV_BUILD ?? 'dist/development',
  /** What members get: the gates at start hold, analytics events are sent. */
  production: process.env.PROD_BUILD ?? 'dist/production',
};

export const whySkipped =
  'Skipped with BUNDLER: what needs the production build, which no bundler has.';

type Build = { project?: string; settings?: object; flags?: string[] };

/** Writes a browser build into a folder. */
export async function build(
  folder: string,
  { project = '.', settings, flags = [] }: Build,
): Promise<void> {
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', resolve(folder), ...flags];
  const environment = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' };
  await promisify(execFile)('npx', args, {
    cwd: project,
    env: { ...process.env, ...environment, ...settings },
  });
}

const settings = standInSettings('');

export const buildProduction = () =>
  build(builds.production, { settings: { ...settings, IS_PRODUCTION: 'true' } });

/** Builds both, unless KEEP_BUILDS says that they are there, or BUNDLER where the app is. */
export default async function buildApps(): Promise<void> {
  // Reporters name the tests that were skipped, not why.
  if (process.env.BUNDLER) console.log(whySkipped);
  if (process.env.KEEP_BUILDS || process.env.BUNDLER) return;
  await build(builds.development, { settings, flags: ['--dev'] });
  await buildProduction();
}
