import type { NavigationState } from '@react-navigation/native';
import { pop } from '../core/navigation/navigate';
import { listenToBackButton } from '../platform/backButton';

/** The screens of the stack, each with what ends its listening. */
const listening = new Map<string, () => void>();

/** Lets a browser's Back close the screen on top, as phones do by themselves. The first one stays. */
export function followStack(state: NavigationState | undefined): void {
  const keys = state?.routes.map(({ key }) => key) ?? [];
  for (const [key, forget] of listening) {
    if (keys.includes(key)) continue;
    forget();
    listening.delete(key);
  }
  for (const [position, key] of keys.entries()) {
    if (listening.has(key)) continue;
    const close = position > 0 ? () => pop(key) : undefined;
    listening.set(key, listenToBackButton(close, 'page'));
  }
}
