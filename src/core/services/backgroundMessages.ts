import { device } from '../../platform/device';
import { push } from '../../platform/push';
import type { PushMessage } from '../../platform/push/types';

const listeners = new Set<() => void>();

/**
 * Tells a home that is there of every message that comes while the app is not in front, until the
 * returned function is called.
 */
export function onBackgroundMessage(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** What the entry gives the phone to run for such a message; there may be no screen at all. */
export async function handleBackgroundMessage({ data }: PushMessage): Promise<void> {
  for (const tell of listeners) tell();
  const { title = '', message = '' } = data;
  // Android has shown it already.
  const isShownHere = device.system === 'ios' && (title || message);
  await Promise.all([
    push.incrementBadge(),
    isShownHere && push.showNotification({ title, body: message }),
  ]);
}
