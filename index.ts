import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { LogBox } from 'react-native';
import { handleBackgroundMessage } from './src/core/services/backgroundMessages';
import { provideFonts } from './src/platform/fonts';
import { push } from './src/platform/push';
import { App } from './src/root/App';

LogBox.ignoreAllLogs();
provideFonts();
// A phone may start the app without a screen, only for this.
push.setBackgroundHandler(handleBackgroundMessage);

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
