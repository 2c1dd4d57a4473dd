/** What the push service brings. */
export type PushMessage = {
  /** The insurer's own part: every value is text, whatever it stands for. */
  data: Partial<Record<string, string>>;
  /** What the phone shows by itself while the app is not in front. */
  notification?: { title?: string; body?: string };
};

export type NotificationChannel = { id: string; name: string; sound: string };

/** A tap on it brings the app forward, and no more. Its small icon is the app's own. */
export type LocalNotification = { title: string; body: string; channelId?: string };

/** Push messages, what the phone shows of them, and the number on the app's icon. */
export type Push = {
  /** Asks whether notifications may be shown; the phone asks the person the first time only. */
  requestPermission(): Promise<boolean>;
  /** Where the servers send this phone's messages to; empty when the service gives none. */
  getToken(): Promise<string>;
  /**
   * The message whose tap started the app; null when something else did. Handed out once: neither a
   * second home nor a later start opens it again.
   */
  takeLaunchMessage(): Promise<PushMessage | null>;
  /** Hears the messages that come while the app is in front, until the returned function is called. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  /**
   * Handles the messages that come while the app is not in front, or not even running. There is one
   * handler for the whole app, set as soon as its code is loaded: only the entry calls this.
   */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
  /** Creates the channel that Android shows notifications in, or renames it; resolves with its id. */
  createChannel(channel: NotificationChannel): Promise<string>;
  /** Shows a notification of the app's own, now. */
  showNotification(notification: LocalNotification): Promise<void>;
  /** Takes away all that the phone still shows for the app. */
  dismissNotifications(): Promise<void>;
  /** Takes one away that says one of these texts. */
  dismissNotification(texts: (string | null | undefined)[]): Promise<void>;
  /** Puts a number on the app's icon; 0 takes it away. Notifications stay. */
  setBadge(count: number): Promise<void>;
  /** Adds one to that number. */
  incrementBadge(): Promise<void>;
};
