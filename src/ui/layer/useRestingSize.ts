import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { Size } from './OverElement';

/** A pixel of any phone is smaller. */
const hair = 1;

const isLike = (one: Size, other: Size) =>
  Math.abs(one.width - other.width) <= hair && Math.abs(one.height - other.height) <= hair;

/**
 * The size of a view that is placed by it, and what tells it. Phones draw from one whole pixel to another:
 * at each new place the view may be one larger or smaller, which would move it again, without an end.
 */
export function useRestingSize() {
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  const onLayout = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    setSize((known) => (isLike(known, layout) ? known : layout));
  }, []);
  return [size, onLayout] as const;
}
