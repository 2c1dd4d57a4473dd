import { type RefObject, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { focusTitle } from '../../platform/focus';

/**
 * For views that change in place, `view` being the one that shows, or null before the first: gives
 * the ref for their titles. Keyboards and screen readers go on at the title of each new one.
 */
export function useTitleFocus(view: unknown): RefObject<HostInstance | null> {
  const title = useRef<HostInstance>(null);
  const before = useRef(view);
  useEffect(() => {
    const isNext = before.current !== null && before.current !== view;
    before.current = view;
    if (isNext && title.current) return focusTitle(title.current);
  }, [view]);
  return title;
}
