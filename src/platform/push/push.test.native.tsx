/*
 * Runs the phone's side of `push` against a mocked store and mocked notifications, which both keep
 * their state in `mockPhone`. Starts of the app are played by loading the module again while that
 * state stays. The tests share it and run in order, so each sets what it counts on first.
 */
import { AppRegistry, DeviceEventEmitter, NativeModules } from 'react-native';
import { push } from '.';

/** What an Android phone holds of the app: it outlives each run. */
const mockPhone = { badge: 0, shown: [] as string[], kept: new Map<string, string>() };

// Jest lifts this call above the imports. The factory may use `mockPhone` because its name begins
// with "mock", and reads it only when a function is called, after it has been set.
jest.mock('../keyValueStore', () => ({
  keyValueStore: {
    getItem: async (key: string) => mockPhone.kept.get(key) ?? null,
    setItem: async (key: string, text: string) => void mockPhone.kept.set(key, text),
  },
}));

jest.mock('expo-notifications', () => ({
  setNotificationHandler: () => undefined,
  getBadgeCountAsync: async () => mockPhone.badge,
  async setBadgeCountAsync(count: number) {
    mockPhone.badge = count;
    // A badge of 0 takes the notifications away, which `countFor` has to prevent.
    if (count === 0) mockPhone.shown = [];
  },
  getPresentedNotificationsAsync: async () =>
    mockPhone.shown.map((body) => ({ request: { identifier: body, content: { body } } })),
  async dismissNotificationAsync(identifier: string) {
    mockPhone.shown = mockPhone.shown.filter((body) => body !== identifier);
  },
  async dismissAllNotificationsAsync() {
    mockPhone.shown = [];
  },
}));

// Each start of the app registers it, and a phone forgets it in between.
jest.spyOn(AppRegistry, 'registerHeadlessTask').mockReturnValue();

/** The message that the next start of the app finds. */
async function startWith(messageId: string) {
  const { NativeRNFBTurboMessaging } = NativeModules;
  const message = { messageId, data: { title: messageId } };
  jest.spyOn(NativeRNFBTurboMessaging, 'getInitialNotification').mockResolvedValue(message);
  let started = push;
  // A fresh copy of the module has not taken its launch message yet, as after a real start.
  jest.isolateModules(() => {
    started = require('.').push;
  });
  // One after the other: the second call gets null within the same start, which becomes undefined
  // below.
  const taken = [await started.takeLaunchMessage(), await started.takeLaunchMessage()];
  return taken.map((one) => one?.data.title);
}

test('a message opens once, though Android brings it back at later starts', async () => {
  expect(await startWith('first')).toEqual(['first', undefined]);
  expect(await startWith('first')).toEqual([undefined, undefined]);
  expect(await startWith('second')).toEqual(['second', undefined]);
  expect(await startWith('first')).toEqual([undefined, undefined]);
  // Only the newest 20 ids are kept: `message 49` down to `message 30`, 261 characters of JSON.
  for (let more = 0; more < 50; more += 1) await startWith(`message ${more}`);
  expect([...mockPhone.kept.values()].join().length).toBeLessThan(1000);
});

test('messages at the same time all count on the badge', async () => {
  await push.setBadge(2);
  // Unless one waited for the other, both could read 2 and write 3.
  await Promise.all([push.incrementBadge(), push.incrementBadge()]);
  expect(mockPhone.badge).toBe(4);
});

test('a notification stays until the member has seen it or somebody else comes', async () => {
  mockPhone.shown = ['campagne', 'devis reçu', 'devis refusé'];
  // Three notifications are still there, so 3 is set instead of 0 and they stay.
  await push.setBadge(0);
  expect(mockPhone).toMatchObject({ badge: 3, shown: { length: 3 } });
  await push.dismissNotification(['devis reçu', null]);
  expect(mockPhone.shown).toEqual(['campagne', 'devis refusé']);
  await push.dismissNotifications();
  // With none left to count, 0 goes through as it is.
  await push.setBadge(0);
  expect(mockPhone).toMatchObject({ badge: 0, shown: [] });
});

test('a message is heard until its listener goes', async () => {
  const heard: unknown[] = [];
  const arrive = (title: string) =>
    DeviceEventEmitter.emit('rnfb_messaging_message_received', { data: { title } });
  const stop = push.onMessage(({ data }) => heard.push(data.title));
  arrive('first');
  stop();
  arrive('second');
  expect(heard).toEqual(['first']);
});
