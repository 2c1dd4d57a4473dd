import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { verticalScale } from '../../../core/theme/windowDimensions';
import { useAppearance } from '../../../ui/layer/useAppearance';

type Props = {
  /** Lets it fade out again, but stay. */
  isHidden?: boolean;
  children: ReactNode;
};

/** Lets a view fade in on its way up to its place. Give each view a `key` of its own. */
export function Appearing({ isHidden = false, children }: Props) {
  const { progress } = useAppearance(!isHidden, 400);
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
