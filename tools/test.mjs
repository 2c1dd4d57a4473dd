// `npm test`: types, lint and import rules, tests, browser tests.
import { installChromium } from './chromium.mjs';
import { installPackages, run } from './install.mjs';

installPackages();
installChromium();
run('npx', 'tsc', '--noEmit');
run('npx', 'biome', 'check', '--error-on-warnings');
run('npx', 'jest');
run('npx', 'playwright', 'test');
