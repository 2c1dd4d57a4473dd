import { useEffect, useRef, useState } from 'react';
import type { HostInstance, ScrollViewInstance } from 'react-native';
import { scale } from '../../core/theme/windowDimensions';

/** Above the field that it scrolls to. */
const margin = scale(20);

/**
 * Scrolls to the first field that is wrong, after each check of the form: the button that asks for one
 * stands far below. `inputError` is what the last check has found.
 */
export function useFaultInSight(inputError: unknown) {
  const scroller = useRef<ScrollViewInstance>(null);
  const [wrongFields] = useState(() => new Set<HostInstance>());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each check has a result of its own
  useEffect(() => {
    const content = scroller.current?.getInnerViewRef();
    if (!content) return;
    let first = Number.POSITIVE_INFINITY;
    for (const field of wrongFields) {
      field.measureLayout(content, (_x, y) => {
        if (y >= first) return;
        first = y;
        scroller.current?.scrollTo({ y: y - margin });
      });
    }
  }, [inputError, wrongFields]);
  return { scroller, wrongFields };
}
