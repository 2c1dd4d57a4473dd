/*
 * Plays the phone's part in a browser. `deviceStandIn` answers for the permission, the token, the
 * launch message and the badge, and sends messages as an event stream; notifications are drawn on
 * the page as a banner. Without it nothing is permitted, the token is empty and no message comes.
 */
import { deviceStandIn } from '../deviceStandIn';
import { hideBanner, showBanner, shownText } from './banner';
import type { Push, PushMessage } from './types';

type Settings = { isPermitted: boolean; token: string };

/**
 * Asked for again at each call, so a changed permission counts at once.
 */
const settings = async () => (await deviceStandIn?.get<Settings>('/push'))?.data;

let handleInBackground: ((message: PushMessage) => Promise<void>) | undefined;

export const push: Push = {
  requestPermission: async () => (await settings())?.isPermitted ?? false,

  getToken: async () => (await settings())?.token ?? '',

  async takeLaunchMessage() {
    const answer = await deviceStandIn?.post<PushMessage | null>('/push/launch-message');
    return answer?.data ?? null;
  },

  onMessage(listener) {
    if (!deviceStandIn) return () => undefined;
    const messages = new EventSource(`${deviceStandIn.defaults.baseURL}/push/messages`);
    messages.onmessage = ({ data }) => {
      const message: PushMessage = JSON.parse(data);
      // A hidden page counts as an app in the background. Without a handler its message is
      // dropped.
      if (document.hidden) void handleInBackground?.(message);
      else listener(message);
    };
    return () => messages.close();
  },

  /** A browser hears nothing without a page: the messages come to those that listen. */
  setBackgroundHandler(handler) {
    handleInBackground = handler;
  },

  createChannel: async ({ id }) => id,

  async showNotification(notification) {
    if (await push.requestPermission()) showBanner(notification);
  },

  dismissNotifications: async () => hideBanner(),

  dismissNotification: async (texts) => {
    // The text of a banner that has gone can still match; removing it again changes nothing.
    if (texts.includes(shownText())) hideBanner();
  },

  setBadge: async (count) => void (await deviceStandIn?.post('/push/badge', { count })),

  incrementBadge: async () => void (await deviceStandIn?.post('/push/badge', { more: 1 })),
};
