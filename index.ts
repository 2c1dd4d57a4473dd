import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { LogBox } from 'react-native';
import { App } from './src/app/App';
import { provideFonts } from './src/platform/fonts';

LogBox.ignoreAllLogs();
provideFonts();

/** What the address asks of a development build: /?showcase=sheets or /?member=0600000001 */
const asked = (name: string) =>
  __DEV__ && globalThis.location?.search.match(`[?&]${name}=(\\w+)`)?.[1];

const showcase = asked('showcase');
const member = asked('member');
// Required only here: a release holds nothing of it.
if (showcase) {
  const { Showcase } = require('./src/showcase/Showcase');
  registerRootComponent(() => createElement(Showcase, { page: showcase }));
} else if (member) {
  const { logIn } = require('./src/showcase/logIn');
  logIn(member).then(() => registerRootComponent(App));
} else {
  registerRootComponent(App);
}
