import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { useNativeDriver } from '../../platform/animation';
import { Settling } from '../layer/Settling';

type Props = {
  /** How far from the top it begins, and where it comes to rest. */
  from: number;
  to: number;
  /** A green band for white content; else white. */
  isGreen?: boolean;
  /** Its time is up: the owner takes it away. Without this the content has a way out of its own. */
  onEnd?: () => void;
  children: ReactNode;
};

const padding = scale(16);
const slideDuration = 1000;
const lifetime = 5000;

/**
 * A band that slides over the top of a screen, which can be used on. It stands last in the view that
 * fills the screen, and shows for as long as it is there.
 */
export function Toast({ from, to, isGreen, onEnd, children }: Props) {
  // The band may lie behind the phone's upper bar, what it says may not.
  const rest = Math.max(to, useSafeAreaInsets().top - padding);
  const [distance] = useState(() => new Animated.Value(from - rest));
  useEffect(() => {
    const slide = Animated.timing(distance, {
      toValue: 0,
      duration: slideDuration,
      easing: Easing.linear,
      useNativeDriver,
    });
    slide.start();
    return () => slide.stop();
  }, [distance]);

  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    const timer = setTimeout(() => end(), lifetime);
    return () => clearTimeout(timer);
  }, []);

  const place = { top: rest, transform: [{ translateY: distance }] };
  return (
    <Animated.View
      style={[styles.band, isGreen && styles.green, place]}
      // Nothing in it to press: what lies below, a way back perhaps, is not kept from fingers.
      pointerEvents={onEnd ? 'none' : 'auto'}
    >
      {children}
      {!onEnd && <Settling />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    start: 0,
    end: 0,
    zIndex: 5,
    alignItems: 'center',
    padding,
    borderBottomStartRadius: scale(16),
    borderBottomEndRadius: scale(16),
    backgroundColor: color.white,
    boxShadow: `0 2px 8px ${color.blackWith10Opacity}`,
  },
  green: { backgroundColor: color.forestGreen },
});
