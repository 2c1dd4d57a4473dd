/*
 * Fills the window with a dark path that has a hole in it, and moves the hole whenever its target
 * changes. The hole last drawn is kept twice: in state, to render it, and in a ref, from which the
 * next move starts even if the one before was cut short.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { color } from '../../core/theme/color';
import type { Size } from '../layer/OverElement';
import { backdropPath, type Hole, holeBetween } from './highlight';

/** How long the highlight moves from one element to the next. */
export const moveDuration = 500;

/** Darkens all but a hole, which moves to where it is wanted. */
export function Backdrop({ hole, window }: { hole: Hole; window: Size }) {
  // The first hole is the whole window, so nothing is dark until it closes in on the element.
  const shown = useMovingHole(hole, { x: 0, y: 0, ...window, radius: 0 });
  return (
    <Svg aria-hidden style={StyleSheet.absoluteFill} width={window.width} height={window.height}>
      <Path d={backdropPath(shown, window)} fill={color.emperorWith95Opacity} fillRule="evenodd" />
    </Svg>
  );
}

function useMovingHole({ x, y, width, height, radius }: Hole, first: Hole): Hole {
  const [shown, setShown] = useState(first);
  const latest = useRef(first);
  useEffect(() => {
    const from = latest.current;
    const way = new Animated.Value(0);
    way.addListener(({ value }) => {
      latest.current = holeBetween(from, { x, y, width, height, radius }, value);
      setShown(latest.current);
    });
    // The listener has to compute a new path in JavaScript at each frame, so the native driver is
    // off.
    const move = Animated.timing(way, {
      toValue: 1,
      duration: moveDuration,
      useNativeDriver: false,
    });
    move.start();
    return () => move.stop();
  }, [x, y, width, height, radius]);
  return shown;
}
