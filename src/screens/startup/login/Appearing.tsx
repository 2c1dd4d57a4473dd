import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { verticalScale } from '../../../core/theme/windowDimensions';
import { useAppearance } from '../../../ui/layer/useAppearance';

/** Lets a view fade in on its way up to its place. Give each view a `key` of its own. */
export function Appearing({ children }: { children: ReactNode }) {
  const { progress } = useAppearance(true, 400);
  const translateY = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [verticalScale(20), 0],
  });
  return (
    <Animated.View style={[styles.view, { opacity: progress, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ view: { flexGrow: 1 } });
