import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Has a phone read out a text as soon as it comes or changes: it passes over the `aria-live` that tells
 * browsers to. A first one that `isHeard` with its page is not said again.
 */
export function useAnnouncement(text: string, isHeard = false): void {
  const isKnown = useRef(isHeard);
  useEffect(() => {
    const isNew = !isKnown.current;
    isKnown.current = false;
    if (!isNew || !text || Platform.OS === 'web') return;
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
}
