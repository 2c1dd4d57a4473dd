/*
 * Fills the window with one of two pictures, out of the layout and hidden from touches and screen
 * readers.
 */
import { StyleSheet, View } from 'react-native';
import { BgApp } from '../../assets/backgrounds/BgApp';
import { BgAppSplash } from '../../assets/backgrounds/BgAppSplash';
import { color } from '../../core/theme/color';
import { windowDimensions } from '../../core/theme/windowDimensions';

/** The picture behind a screen, which draws it first. */
export function BackgroundImage({ isSplashScreen = false }: { isSplashScreen?: boolean }) {
  // Both pictures get the same window size.
  const Picture = isSplashScreen ? BgAppSplash : BgApp;
  return (
    <View style={styles.ground} pointerEvents="none" aria-hidden>
      <Picture {...windowDimensions} />
    </View>
  );
}

/**
 * With start instead of left, the corner follows the reading direction.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, start: 0, backgroundColor: color.white },
});
