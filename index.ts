import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { LogBox } from 'react-native';
import { App } from './src/app/App';
import { provideFonts } from './src/platform/fonts';

LogBox.ignoreAllLogs();
provideFonts();

const showcase = __DEV__ && globalThis.location?.search.match(/showcase=(\w+)/)?.[1];
if (showcase) {
  // Only here: a release holds nothing of it.
  const { Showcase } = require('./src/showcase/Showcase');
  registerRootComponent(() => createElement(Showcase, { page: showcase }));
} else {
  registerRootComponent(App);
}
