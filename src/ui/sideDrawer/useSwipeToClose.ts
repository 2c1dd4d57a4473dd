import { useRef, useState } from 'react';
import { Animated, PanResponder, type PanResponderGestureState } from 'react-native';
import { isRTL } from '../../core/i18n/i18n';
import { useNativeDriver } from '../../platform/animation';

/** How far a finger goes before it drags the panel instead of pressing what is under it. */
const slop = 10;
/** A drag this far, in parts of the width, or this fast, in units a millisecond, closes. */
const far = 0.3;
const fast = 0.4;

/** Lets a finger push a panel, drawn at `progress` of its `width`, back out of the window. */
export function useSwipeToClose(progress: Animated.Value, width: number, onClose: () => void) {
  const close = useRef(onClose);
  close.current = onClose;
  const [isSwiping, setSwiping] = useState(false);

  const [{ panHandlers }] = useState(() => {
    const outwards = (way: number) => (isRTL() ? way : -way);
    const stay = () => {
      setSwiping(false);
      Animated.timing(progress, { toValue: 1, duration: 150, useNativeDriver }).start();
    };
    const isSwipe = (_: unknown, { dx, dy }: PanResponderGestureState) =>
      outwards(dx) > slop && outwards(dx) > 2 * Math.abs(dy);
    return PanResponder.create({
      onMoveShouldSetPanResponder: isSwipe,
      onMoveShouldSetPanResponderCapture: isSwipe,
      onPanResponderGrant: () => setSwiping(true),
      onPanResponderMove: (_, { dx }) => progress.setValue(1 - Math.max(0, outwards(dx)) / width),
      onPanResponderRelease: (_, { dx, vx }) => {
        if (outwards(dx) <= far * width && outwards(vx) <= fast) return stay();
        setSwiping(false);
        close.current();
      },
      onPanResponderTerminate: stay,
      onPanResponderTerminationRequest: () => false,
    });
  });
  return { panHandlers, isSwiping };
}
