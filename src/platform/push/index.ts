import {
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  type RemoteMessage,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import {
  AndroidImportance,
  dismissAllNotificationsAsync,
  dismissNotificationAsync,
  getBadgeCountAsync,
  getPresentedNotificationsAsync,
  IosAuthorizationStatus,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  setBadgeCountAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { Platform } from 'react-native';
import { keyValueStore } from '../keyValueStore';
import type { Push, PushMessage } from './types';

// While the app is in front it shows what it wants to itself; a push message is told to it instead.
setNotificationHandler({
  async handleNotification({ request }) {
    const isOwn = !(
      request.trigger &&
      'type' in request.trigger &&
      request.trigger.type === 'push'
    );
    return {
      shouldShowBanner: isOwn,
      shouldShowList: isOwn,
      shouldPlaySound: isOwn,
      shouldSetBadge: false,
    };
  },
});

const read = ({ data = {}, notification }: RemoteMessage): PushMessage => ({
  data: data as PushMessage['data'],
  notification,
});

let isLaunchMessageTaken = false;

const openedKey = 'openedMessages';

/**
 * True once for each message. Android brings a window back with what had opened it, even after days:
 * the last few are remembered.
 */
async function isNew({ messageId }: RemoteMessage): Promise<boolean> {
  const opened: unknown[] = JSON.parse((await keyValueStore.getItem(openedKey)) ?? '[]');
  if (opened.includes(messageId)) return false;
  await keyValueStore.setItem(openedKey, JSON.stringify([messageId, ...opened].slice(0, 20)));
  return true;
}

/** One change of the badge after the other: two messages at once count as two. */
let badge = Promise.resolve();

function changeBadge(change: () => Promise<unknown>): Promise<void> {
  const changed = badge.then(change).then(() => undefined);
  badge = changed.catch(() => undefined);
  return changed;
}

/** On Android 0 would take all notifications away: while there are some, the icon counts them. */
async function countFor(unseen: number): Promise<number> {
  if (unseen > 0 || Platform.OS !== 'android') return unseen;
  return (await getPresentedNotificationsAsync()).length;
}

export const push: Push = {
  async requestPermission() {
    const { granted, ios } = await requestPermissionsAsync();
    return granted || ios?.status === IosAuthorizationStatus.PROVISIONAL;
  },

  getToken: () => getToken(getMessaging()),

  async takeLaunchMessage() {
    // The library also keeps a message that was tapped later, while the app ran.
    if (isLaunchMessageTaken) return null;
    isLaunchMessageTaken = true;
    const message = await getInitialNotification(getMessaging());
    const opens = message && (await isNew(message).catch(() => true));
    return opens ? read(message) : null;
  },

  onMessage: (listener) => onMessage(getMessaging(), (message) => listener(read(message))),

  setBackgroundHandler: (handler) =>
    setBackgroundMessageHandler(getMessaging(), (message) => handler(read(message))),

  async createChannel({ id, name, sound }) {
    if (Platform.OS === 'android') {
      await setNotificationChannelAsync(id, { name, sound, importance: AndroidImportance.HIGH });
    }
    return id;
  },

  async showNotification({ title, body, channelId }) {
    await scheduleNotificationAsync({
      content: { title, body },
      trigger: channelId ? { channelId } : null,
    });
  },

  dismissNotifications: dismissAllNotificationsAsync,

  async dismissNotification(texts) {
    const shown = await getPresentedNotificationsAsync();
    const seen = shown.find(
      ({ request: { content } }) => content.body && texts.includes(content.body),
    );
    if (seen) await dismissNotificationAsync(seen.request.identifier);
  },

  setBadge: (count) => changeBadge(async () => setBadgeCountAsync(await countFor(count))),

  incrementBadge: () =>
    changeBadge(async () => setBadgeCountAsync((await getBadgeCountAsync()) + 1)),
};
