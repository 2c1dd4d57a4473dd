import { registerRootComponent } from 'expo';
import { handleBackgroundMessage } from './src/core/services/backgroundMessages';
import { forgetRemovedApp } from './src/core/storage/storage';
import { provideFonts } from './src/platform/fonts';
import { removeAllCopies } from './src/platform/pickedCopies';
import { push } from './src/platform/push';
import { App } from './src/root/App';

provideFonts();
forgetRemovedApp();
removeAllCopies();
// A phone may start the app without a screen, only for this.
push.setBackgroundHandler(handleBackgroundMessage);

// In this form the bundler leaves what is required here out of a release.
if (__DEV__) require('./src/showcase/startDevelopment').startDevelopment(registerRootComponent);
else registerRootComponent(App);
