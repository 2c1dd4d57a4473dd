import type { PushMessage } from '../../src/platform/push/types.ts';

export type Sent = {
  /** What a phone gets are texts: numbers and objects arrive as their JSON, null does not arrive. */
  data?: Record<string, unknown>;
  notification?: PushMessage['notification'];
  /** Waits for the app's next start, as if the member had tapped it then. */
  opensApp?: boolean;
};

const textsOf = (data: Record<string, unknown>): PushMessage['data'] =>
  Object.fromEntries(
    Object.entries(data)
      .filter(([, value]) => value != null)
      .map(([name, value]) => [name, typeof value === 'string' ? value : JSON.stringify(value)]),
  );

/** Brings push messages to the browser that runs the app, and plays the phone's own part in them. */
export class PushService {
  /** Whether the member lets the app show notifications. */
  isPermitted = true;
  token = 'stand-in-token';
  /** The number on the app's icon. */
  badge = 0;
  private launchMessage: PushMessage | null = null;
  /** Sent while nobody listened. */
  private waiting: PushMessage[] = [];
  private readonly listeners = new Set<(message: PushMessage) => void>();

  send({ data = {}, notification, opensApp }: Sent): void {
    const message: PushMessage = { data: textsOf(data), notification };
    if (opensApp) this.launchMessage = message;
    else if (this.listeners.size === 0) this.waiting.push(message);
    else for (const tell of this.listeners) tell(message);
  }

  listen(tell: (message: PushMessage) => void): () => void {
    for (const message of this.waiting.splice(0)) tell(message);
    this.listeners.add(tell);
    return () => this.listeners.delete(tell);
  }

  takeLaunchMessage(): PushMessage | null {
    const message = this.launchMessage;
    this.launchMessage = null;
    return message;
  }
}
