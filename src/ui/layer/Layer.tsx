import { type ReactNode, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { color } from '../../core/theme/color';
import { AboveKeyboard } from '../../platform/keyboard';
import { OverScreens } from './LayerHost';
import { useAppearance } from './useAppearance';
import { useLayerBack } from './useLayerBack';

type Props = {
  visible: boolean;
  children: ReactNode;
  /** What the phone's back button does. */
  onBack?: () => void;
  /** How long it takes to appear and to disappear, in milliseconds. */
  fadeDuration?: number;
  /** Where the content stands, and another backdrop. */
  style?: StyleProp<ViewStyle>;
};

/**
 * A dimmed layer over the whole window. It takes every touch and the phone's back button, and goes
 * only when its owner says so. Its content makes room for the keyboard.
 */
export function Layer({ visible, children, onBack, fadeDuration = 200, style }: Props) {
  const { progress, isDrawn } = useAppearance(visible, fadeDuration);
  useLayerBack(onBack, visible);
  // On its way out it stays as it was, whatever its owner shows by now.
  const shown = useRef(children);
  if (visible) shown.current = children;

  if (!isDrawn) return null;
  return (
    <OverScreens isOpen={visible}>
      <Animated.View style={[styles.whole, { opacity: progress }]}>
        <AboveKeyboard style={[styles.backdrop, style]}>{shown.current}</AboveKeyboard>
      </Animated.View>
    </OverScreens>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.blackWithLightOpacity,
  },
});
