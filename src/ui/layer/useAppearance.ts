import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useNativeDriver } from '../../platform/animation';

/**
 * Moves `progress` to 1 while `visible`, and back to 0 after. What it moves stays drawn until it is
 * back. With `isThere` it has appeared from the start.
 */
export function useAppearance(visible: boolean, duration: number, isThere = false) {
  const progress = useRef(new Animated.Value(isThere ? 1 : 0)).current;
  const [isDrawn, setDrawn] = useState(visible);
  if (visible && !isDrawn) setDrawn(true);

  useEffect(() => {
    const change = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    });
    change.start(({ finished }) => finished && !visible && setDrawn(false));
    return () => change.stop();
  }, [visible, duration, progress]);

  return { progress, isDrawn };
}
