// `npm start`: the app in the browser. Runs under any Node from 20 on until the packages are there.
import { installPackages, run } from './install.mjs';

installPackages();
run('node', 'tools/dev.mts');
