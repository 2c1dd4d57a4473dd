import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

/** Runs a command in the terminal; ends this program when it fails. */
export function run(command, ...args) {
  const { status } = spawnSync(command, args, { stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}

/** Installs the packages unless those of the current lock file are there already. */
export function installPackages() {
  const stamp = 'node_modules/.installed-lock';
  const lock = readFileSync('package-lock.json', 'utf8');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  console.log('Installing packages…');
  // An older Node warns at length about packages that run under the project's own one.
  run('npm', 'ci', '--loglevel=error');
  writeFileSync(stamp, lock);
}
