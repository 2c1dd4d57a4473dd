import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { color } from '../../core/theme/color';
import { useNativeDriver } from '../../platform/animation';
import { listenToBackButton } from '../../platform/backButton';
import { OverScreens } from './LayerHost';

type Props = {
  visible: boolean;
  children: ReactNode;
  /** Appears and disappears with a fade unless false. */
  fades?: boolean;
  /** Where the content stands, and another backdrop. */
  style?: StyleProp<ViewStyle>;
};

const fadeDuration = 200;

/**
 * A dimmed layer over the whole window. It takes every touch and the phone's back button, and goes
 * only when its owner says so.
 */
export function Layer({ visible, children, fades = true, style }: Props) {
  const opacity = useRef(new Animated.Value(0)).current;
  const [isDrawn, setDrawn] = useState(visible);
  if (visible && !isDrawn) setDrawn(true);

  useEffect(() => {
    const change = Animated.timing(opacity, {
      toValue: visible ? 1 : 0,
      duration: fades ? fadeDuration : 0,
      useNativeDriver,
    });
    change.start(({ finished }) => finished && !visible && setDrawn(false));
    return () => change.stop();
  }, [visible, fades, opacity]);

  useEffect(() => (visible ? listenToBackButton(() => true) : undefined), [visible]);

  if (!isDrawn) return null;
  return (
    <OverScreens>
      <Animated.View
        style={[styles.backdrop, style, { opacity }]}
        pointerEvents={visible ? 'auto' : 'none'}
      >
        {children}
      </Animated.View>
    </OverScreens>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.blackWithLightOpacity,
  },
});
