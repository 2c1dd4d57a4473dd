import { StyleSheet, View } from 'react-native';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';

/** One bar for each step, lit up to the one that the member has reached. */
export const AmcStepperView = ({ step }: { step: number }) => (
  <View style={styles.bars}>
    {[1, 2, 3].map((bar) => (
      <View key={bar} style={[styles.bar, bar <= step && styles.lit]} />
    ))}
  </View>
);

const thickness = Math.round(scale(7));

const styles = StyleSheet.create({
  bars: { flexDirection: 'row', gap: scale(8) },
  bar: {
    width: scale(60),
    height: thickness,
    borderRadius: thickness / 2,
    backgroundColor: color.feta,
  },
  lit: { backgroundColor: color.buttercup },
});
