import { AccessibilityInfo } from 'react-native';
import type { FocusTitle, KeepFocus } from './types';

/** A phone finds its place again by itself. */
export const keepFocus: KeepFocus = () => () => undefined;

/** While it fades in, a phone's screen reader does not see it yet. */
const fadeDuration = 300;

export const focusTitle: FocusTitle = (title) => {
  const timer = setTimeout(
    () => AccessibilityInfo.sendAccessibilityEvent(title, 'focus'),
    fadeDuration,
  );
  return () => clearTimeout(timer);
};
