/*
 * Draws a switch whose knob slides to the side that `isSelected` names. A press only calls
 * `onPress`; the knob moves when the owner answers with a new value, and the effect then animates
 * towards it.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { isRTL } from '../../../core/i18n/i18n';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { useNativeDriver } from '../../../platform/animation';
import { reach } from '../../../ui/buttons/reach';
import { Touchable } from '../../../ui/buttons/Touchable';

type Props = {
  isSelected: boolean;
  onPress: () => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  /** Stands beside the pill, and is pressed like it. */
  children?: ReactNode;
};

/** A white pill with a knob, for light and dark grounds. Its owner keeps the state. */
export function Switch({ isSelected, children, ...touch }: Props) {
  // Starts at the current side, so a switch that mounts as on doesn't slide there first.
  const position = useRef(new Animated.Value(isSelected ? 1 : 0)).current;
  useEffect(() => {
    const slide = Animated.timing(position, {
      toValue: isSelected ? 1 : 0,
      duration: 150,
      useNativeDriver,
    });
    slide.start();
    // Stops a slide that is still under way when the value changes again or the switch unmounts;
    // the next one goes on from where the knob is.
    return () => slide.stop();
  }, [isSelected, position]);
  // The row lays the knob at its start, the right edge in a right-to-left language, but a
  // transform isn't mirrored, so the sign is turned here.
  const translateX = position.interpolate({
    inputRange: [0, 1],
    outputRange: [0, isRTL() ? -way : way],
  });
  return (
    <Touchable {...touch} style={styles.area} accessibilityRole="switch" aria-checked={isSelected}>
      <View style={styles.pill}>
        <Animated.View
          style={[styles.knob, isSelected && styles.selected, { transform: [{ translateX }] }]}
        />
      </View>
      {children}
    </Touchable>
  );
}

/**
 * The pill is the knob, its way, and a gap and 1 of border on either side: with a knob of 18 and a
 * way of 20, 18 + 20 + 2 * 3 = 44. The knob then ends as far from one edge as it began from the
 * other.
 */
const knob = Math.round(scale(18));
const gap = 2;
const way = Math.round(scale(20));

const styles = StyleSheet.create({
  area: { ...reach, flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  pill: {
    width: knob + way + 2 * (gap + 1),
    padding: gap,
    borderWidth: 1,
    borderColor: color.alto,
    borderRadius: knob,
    backgroundColor: color.white,
  },
  knob: { width: knob, height: knob, borderRadius: knob / 2, backgroundColor: color.grey },
  selected: { backgroundColor: color.forestGreen },
});
