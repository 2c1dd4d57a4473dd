/*
 * Keeps the member's notifications and their unseen count in state, and copies that count to the
 * app badge. `getNotifications` does every refresh: the first effect, a push message in the
 * foreground, one in the background and a press on a notification all lead to it. A press in the
 * list and the message that launched the app share `onNotifcationPress`, which redirects first and
 * then deals with the seen status. Badge, channel and display failures are swallowed, so they do
 * not reach the home.
 */
import { useCallback, useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { useRequests } from '../../../../core/requests/useRequests';
import { fetchData } from '../../../../core/server/fetchData';
import type {
  NotificationPayload,
  NotificationRecord,
} from '../../../../core/server/records/notifications';
import { onBackgroundMessage } from '../../../../core/services/backgroundMessages';
import {
  getUnseenNotifications,
  NotificationHelper,
} from '../../../../core/services/NotificationHelper';
import { push } from '../../../../platform/push';
import type { PushMessage } from '../../../../platform/push/types';
import type { BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';

type Notices = {
  /** None until the servers have answered a first time. */
  listNotifications?: NotificationRecord[];
  notViewed: number;
};

/**
 * The count is worked out from the same answer as the list, so the two change together in one
 * state update.
 */
async function loadNotices(): Promise<Notices> {
  const { data } = await fetchData.getNotifications();
  return { listNotifications: data, notViewed: getUnseenNotifications(data) };
}

/** The home works without whatever has failed here. */
const ignore = () => undefined;

/** Where Android shows what the app itself notifies of. */
const createOrUpdateChannel = () =>
  push
    .createChannel({ id: 'sound', name: 'Custom channel - Counter: 0', sound: 'doorbell' })
    .catch(ignore);

/** The member's notifications, and the push messages that come while his home is there. */
export function useNotifications(componentId: string) {
  const { load, send, pending } = useRequests();
  const [notices, setNotices] = useState<Notices>({ notViewed: 0 });
  // A counter and not a flag: a second notice still changes the value, so whoever watches it can
  // react again.
  const [sosNotices, openSosInfo] = useReducer((count: number) => count + 1, 0);
  const refRBSheet = useRef<BottomSheetHandle>(null);

  const getNotifications = useCallback(() => {
    const show = (answer: Notices) => {
      setNotices(answer);
      push.setBadge(answer.notViewed).catch(ignore);
    };
    // A failure goes to `ignore` and never to `show`, so the list and count of the last good
    // answer stay in state.
    load('notifications', loadNotices, show, ignore);
  }, [load]);

  /** Opens what the payload names; the notification that it belongs to has then been seen. */
  function onNotifcationPress(
    payload: NotificationPayload | PushMessage['data'] | null | undefined,
    uuid: NotificationRecord['uuid'],
  ) {
    new NotificationHelper().notificationRedirect(payload, componentId, openSosInfo);
    // Without a uuid there is no status to update, so the list is simply fetched again. With one,
    // the fetch is the success handler of the update: run any sooner, it could still count this
    // notification as unseen.
    if (!uuid) return getNotifications();
    send(`seen ${uuid}`, () => fetchData.updateNotificationStatus(uuid), getNotifications, ignore);
  }

  // As an effect event it reads the current `componentId` without being a dependency, so a new id
  // does not make the effect below subscribe again.
  const openLaunchMessage = useEffectEvent(async () => {
    const message = await new NotificationHelper().takeLaunchMessage();
    if (message) onNotifcationPress(message.data, message.data.uuid);
  });

  useEffect(() => {
    getNotifications();
    // Kept as a promise that each message awaits before it is shown. A failed creation resolves to
    // undefined, so the message still goes out, without a channel id.
    const channel = createOrUpdateChannel();
    openLaunchMessage().catch(ignore);

    async function showMessage({ data, notification }: PushMessage) {
      // The badge goes up at once; the fetch that follows then sets it to the exact count.
      push.incrementBadge().catch(ignore);
      getNotifications();
      const title = data.title || notification?.title || '';
      const body = data.message || notification?.body || '';
      // `||` lets an empty text in the data fall back to the notification's own. A message with
      // neither title nor body shows nothing and only refreshes the list.
      if (title || body) await push.showNotification({ title, body, channelId: await channel });
    }
    const stopMessages = push.onMessage((message) => void showMessage(message).catch(ignore));
    const stopBackgroundMessages = onBackgroundMessage(getNotifications);
    return () => {
      stopMessages();
      stopBackgroundMessages();
    };
  }, [getNotifications]);

  return {
    ...notices,
    sosNotices,
    refRBSheet,
    getNotifications,
    isLoadingNotifications: pending.has('notifications'),
    showNotif() {
      fireTag(AnalyticsTags.notification);
      refRBSheet.current?.open();
    },
    onPressNotification({ data, uuid, message, messageAr }: NotificationRecord) {
      refRBSheet.current?.close();
      // The phone may show it, too, in the language that it was sent in.
      push.dismissNotification([message, messageAr]).catch(ignore);
      onNotifcationPress(data, uuid);
    },
  };
}
