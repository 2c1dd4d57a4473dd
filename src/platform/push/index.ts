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
  getBadgeCountAsync,
  IosAuthorizationStatus,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  setBadgeCountAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { Platform } from 'react-native';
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

/** One change of the badge after the other: two messages at once count as two. */
let badge = Promise.resolve();

function changeBadge(change: () => Promise<unknown>): Promise<void> {
  const changed = badge.then(change).then(() => undefined);
  badge = changed.catch(() => undefined);
  return changed;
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
    return message && read(message);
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

  setBadge: (count) => changeBadge(() => setBadgeCountAsync(count)),

  incrementBadge: () =>
    changeBadge(async () => setBadgeCountAsync((await getBadgeCountAsync()) + 1)),
};
