import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { isRTL } from '../../core/i18n/i18n';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';

/** Rounds the page below where the green head ends in which this stands. */
export const Corner = () => (
  <View style={[styles.corner, isRTL() && styles.mirrored]}>
    <Svg aria-hidden width={radius} height={radius} viewBox="0 0 60 60">
      <Path d="M0 0H60V60A60 60 0 0 0 0 0Z" fill={color.forestGreen} />
    </Svg>
  </View>
);

const radius = Math.round(scale(60));

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    end: 0,
    // It reaches into the green, or a line would show between them.
    bottom: 1 - radius,
    pointerEvents: 'none',
  },
  mirrored: { transform: [{ scaleX: -1 }] },
});
