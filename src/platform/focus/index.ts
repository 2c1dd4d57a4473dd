import { AccessibilityInfo } from 'react-native';
import type {
  FocusTitle,
  KeepFocus,
  ListenToOtherHands,
  UsePressingKeys,
  UseRefusedPresses,
} from './types';

export const usePressingKeys: UsePressingKeys = () => undefined;

export const useRefusedPresses: UseRefusedPresses = (isRefusing) => ({
  onStartShouldSetResponderCapture: () => isRefusing,
  // Keyboards and screen readers click.
  onClickCapture: isRefusing ? (event) => event.stopPropagation() : undefined,
});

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

export const listenToOtherHands: ListenToOtherHands = (_, onUse) => {
  let isHeard = true;
  void AccessibilityInfo.isScreenReaderEnabled().then((isOn) => isOn && isHeard && onUse());
  return () => {
    isHeard = false;
  };
};
