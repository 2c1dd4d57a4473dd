// The native halves of the libraries, as far as screens ask for them when they open.
const http = require('node:http');
const { DeviceEventEmitter, NativeModules } = require('react-native');
require('react-native-gesture-handler/jestSetup');

const nothing = () => undefined;
/**
 * Shared by the three secure store calls below, so a test can read back what the app stored.
 */
const secrets = new Map();

/** Sends a request of the app and tells what becomes of it, as a phone does. */
function sendRequest(method, url, id, headers, body) {
  // Each event begins with the request's id, by which the app's XMLHttpRequest knows its own
  // events among those of other calls.
  const tell = (event, ...details) => DeviceEventEmitter.emit(event, [id, ...details]);
  const end = (error = null) => tell('didCompleteNetworkResponse', error, false);
  // Headers come as pairs of name and value. Without a shared agent, each request has its own
  // connection, and none is kept open afterwards.
  const options = { method, headers: Object.fromEntries(headers), agent: false };
  const request = http.request(url, options);
  request.on('response', async (answer) => {
    tell('didReceiveNetworkResponse', answer.statusCode, answer.headers, url);
    // The body is collected whole and passed on as UTF-8 text in one event, before the event that
    // completes the request.
    tell('didReceiveNetworkData', Buffer.concat(await answer.toArray()).toString());
    end();
  });
  // No answer came: the request completes with the message as its error, where a normal end passes
  // null.
  request.on('error', ({ message }) => end(message));
  // Only text bodies are sent; for another kind, string is undefined and the request goes out
  // without a body.
  request.end(body.string);
}

const nativeModules = {
  Networking: { sendRequest, abortRequest: nothing },
  RNCSafeAreaContext: {
    getConstants: () => ({
      initialWindowMetrics: {
        frame: { x: 0, y: 0, width: 375, height: 812 },
        insets: { top: 24, bottom: 24, left: 0, right: 0 },
      },
    }),
  },
  RNCWebViewModule: {},
  RNMapsAirModule: { getConstants: () => ({}) },
  NativeRNFBTurboApp: {
    NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
    FIREBASE_RAW_JSON: '{}',
    addListener: nothing,
    removeListeners: nothing,
    eventsNotifyReady: nothing,
    eventsAddListener: nothing,
  },
  NativeRNFBTurboConfig: {
    setConfigSettings: async () => ({ result: null, constants: {} }),
    fetchAndActivate: async () => ({ result: true, constants: { values: {} } }),
  },
  NativeRNFBTurboMessaging: {
    getToken: async () => 'phone-token',
    // The app opens as if the member had tapped a notification.
    getInitialNotification: async () => ({ data: { title: 'Bonjour' } }),
  },
};
// A property that is new to NativeModules becomes read-only this way and does not show when its
// keys are listed.
for (const [name, value] of Object.entries(nativeModules)) {
  Object.defineProperty(NativeModules, name, { value });
}

Object.assign(globalThis.expo.modules, {
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key) => secrets.get(key) ?? null,
    // The native call takes the text first and the key second, the other way round from Map.set.
    setValueWithKeyAsync: async (text, key) => void secrets.set(key, text),
    deleteValueWithKeyAsync: async (key) => void secrets.delete(key),
  },
  ExpoLocalAuthentication: {
    // With this and the next line, the phone has biometrics set up and each check succeeds.
    isEnrolledAsync: async () => true,
    authenticateAsync: async () => ({ success: true }),
  },
});

// biome-ignore lint/suspicious/noReactNativeDeepImports: a phone has it before the app begins
globalThis.XMLHttpRequest = require('react-native/Libraries/Network/XMLHttpRequest').default;

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// The library's own stand-ins, in views by which they can be told from plain ones.
jest.mock('react-native-keyboard-controller', () => {
  // Loaded inside the factory because Jest moves jest.mock above the other code of the file, where
  // outside variables are not ready.
  const { createElement } = require('react');
  const library = require('react-native-keyboard-controller/jest');
  const named = (name) => (props) => createElement(name, null, createElement(library[name], props));
  return {
    ...library,
    KeyboardAvoidingView: named('KeyboardAvoidingView'),
    KeyboardAwareScrollView: named('KeyboardAwareScrollView'),
  };
});

jest.mock('expo-notifications', () => {
  // Remembered between calls, so that reading the badge gives the number last set.
  let badge = 0;
  return {
    AndroidImportance: {},
    IosAuthorizationStatus: {},
    setNotificationHandler: () => undefined,
    requestPermissionsAsync: async () => ({ granted: true }),
    setNotificationChannelAsync: async () => null,
    scheduleNotificationAsync: async () => '',
    dismissAllNotificationsAsync: async () => undefined,
    getPresentedNotificationsAsync: async () => [],
    getBadgeCountAsync: async () => badge,
    setBadgeCountAsync: async (count) => {
      badge = count;
      return true;
    },
  };
});

// What the app still waits for when its test is over does not keep the tests from ending.
for (const name of ['setTimeout', 'setInterval']) {
  // Taken before the global is replaced, or the new function would call itself. In Node, unref
  // returns the timer, so callers can still clear it.
  const start = globalThis[name];
  globalThis[name] = (...timer) => start(...timer).unref();
}
