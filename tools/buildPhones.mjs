// `npm run build:phones`: both phone bundles and both native projects, with a look at what was built.
import { spawnSync } from 'node:child_process';
import { globSync, readFileSync } from 'node:fs';
import { run } from './install.mjs';
import { phoneExpectations } from './phoneExpectations.mjs';

// A browser gets the same release.
for (const platform of ['android', 'ios', 'web']) {
  run('npx', 'expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`);
}

const { status, stdout, stderr } = spawnSync(
  'npx',
  ['expo', 'prebuild', '--no-install', '--clean'],
  {
    encoding: 'utf8',
  },
);
const output = stdout + stderr;
console.log(output);
// A plugin that could not do its work says so in a line with this mark, and nothing fails.
if (status !== 0 || output.includes('»')) process.exit(1);

const faults = Object.entries(phoneExpectations).flatMap(([files, { has = [], lacks = [] }]) => {
  const contents = globSync(files).map((file) => readFileSync(file, 'utf8'));
  const holds = (text) => contents.some((content) => content.includes(text));
  return [
    ...(contents.length === 0 ? [`${files} is missing`] : []),
    ...has.filter((text) => !holds(text)).map((text) => `${files} lacks ${text}`),
    ...lacks.filter(holds).map((text) => `${files} holds ${text}`),
  ];
});
if (faults.length > 0) {
  console.error(faults.join('\n'));
  process.exit(1);
}
