// `npm run measure`: how quickly the app starts, logs in and lists, each beside its aim.
import { installChromium } from './chromium.mjs';
import { installPackages, run } from './install.mjs';

installPackages();
installChromium();
run('npx', 'playwright', 'test', '--config', 'e2e/measures/playwright.config.ts');
