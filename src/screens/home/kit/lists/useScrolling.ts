import { useCallback, useEffect, useRef, useState } from 'react';
import type { ScrollEvent } from 'react-native';

/** How long a list stands still before it counts as at rest. */
const restTime = 200;

/** Tells of a list whether it moves, and whether it has scrolled past `edge`. */
export function useScrolling(edge: number) {
  const [isPast, setPast] = useState(false);
  const [isScrolling, setScrolling] = useState(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  const onScroll = useCallback(
    ({ nativeEvent }: ScrollEvent) => {
      // Android scrolls by whole pixels, and may stop a hair before where it was sent.
      setPast(nativeEvent.contentOffset.y > edge - 1);
      setScrolling(true);
      clearTimeout(rest.current);
      rest.current = setTimeout(() => setScrolling(false), restTime);
    },
    [edge],
  );
  return { isPast, isScrolling, onScroll };
}
