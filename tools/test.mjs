// `npm test`: types, lint and import rules, tests, browser journeys.
import { installChromium } from './chromium.mjs';
import { installPackages, run } from './install.mjs';

installPackages();
installChromium();
run('npx', 'tsc', '--noEmit');
run('npx', 'biome', 'check', '--error-on-warnings');
run('npx', 'jest');
run('npx', 'playwright', 'test');
