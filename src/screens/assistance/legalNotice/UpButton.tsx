/*
 * Draws a button that floats over the page and grows or shrinks as `isShown` changes.
 * `useAppearance` turns that flag into the `progress` that drives the scale, and into `isDrawn`,
 * which decides whether there is anything to render.
 */
import { Animated, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { useAppearance } from '../../../ui/layer/useAppearance';

type Props = { isShown: boolean; onPress: () => void };

/** Floats over a corner of a long page: the way back to its top. */
export function UpButton({ isShown, onPress }: Props) {
  const { progress, isDrawn } = useAppearance(isShown, 100);
  const { bottom } = useSafeAreaInsets();
  // Stands after both hooks, since React needs them called in the same order at each render. It
  // tests `isDrawn` and not `isShown`, so that the hook decides when the button goes.
  if (!isDrawn) return null;
  return (
    <Animated.View
      style={[styles.place, { bottom: bottom + scale(20), transform: [{ scale: progress }] }]}
    >
      <Touchable onPress={onPress} style={styles.button}>
        <Icon name="chevron-up" size={scale(22)} color={color.white} />
        <Text style={styles.label}>{translate('legal_notice_up_text')}</Text>
      </Touchable>
    </Animated.View>
  );
}

/**
 * Width and least height: the button is square until larger text makes it taller.
 */
const size = scale(53);

/**
 * `end` and not `right`, so the button changes sides in a right-to-left layout.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', end: scale(20) },
  button: {
    width: size,
    minHeight: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(13),
    backgroundColor: color.forestGreen,
  },
  label: { marginTop: -scale(4), ...font.semiBold, fontSize: scale(12), color: color.white },
});
