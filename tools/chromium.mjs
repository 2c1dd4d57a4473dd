import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const applications = ['/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'];

/** The Chromium of this machine: CHROMIUM in the environment, else the first one found. */
export function findChromium() {
  const onPath = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)));
  return [process.env.CHROMIUM, ...onPath, ...applications].find(
    (file) => file && existsSync(file),
  );
}

/** Makes sure that there is one; ends this program with the way to get it when there is none. */
export function installChromium() {
  if (findChromium()) return;
  const apt = (...args) => spawnSync('apt-get', args, { stdio: 'inherit' }).status === 0;
  if (process.getuid?.() === 0 && apt('update', '-qq') && apt('install', '-y', '-qq', 'chromium')) {
    return;
  }
  console.error(
    'The browser tests need Chromium. Install it (Debian: sudo apt install chromium, ' +
      'macOS: brew install --cask google-chrome) or name its file in CHROMIUM.',
  );
  process.exit(1);
}
