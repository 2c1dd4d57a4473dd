import { build, buildProduction } from '../setup/buildApps.ts';

/** An app on the same libraries that does nothing: the measure of a quick start. */
export const emptyBuild = 'dist/empty';

export default async function buildApps(): Promise<void> {
  await buildProduction();
  await build(emptyBuild, { project: 'e2e/measures/emptyApp' });
}
