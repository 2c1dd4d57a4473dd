// `npm run build:phones`: both phone bundles and both native projects.
import { spawnSync } from 'node:child_process';
import { run } from './install.mjs';

for (const platform of ['android', 'ios']) {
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
