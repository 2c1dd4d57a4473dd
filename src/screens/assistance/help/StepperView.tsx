/*
 * Shows progress through the two form steps as a bar and a count such as 1/2. The row is a single
 * accessible image with its own label, so a screen reader meets one element instead of a bar and a
 * number.
 */
import { StyleSheet, Text, View } from 'react-native';
import { StepIcon } from '../../../assets/icons/StepIcon';
import { isRTL } from '../../../core/i18n/i18n';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';

/** How many of the two steps the member has reached. */
export const StepperView = ({ step }: { step: 1 | 2 }) => (
  <View
    style={styles.row}
    role="img"
    accessible
    accessibilityLabel={translate('sign-up-step', step, 2)}
  >
    <View style={[styles.track, isRTL() && styles.mirrored]}>
      <StepIcon step={step} total={2} width={scale(150)} height={scale(7)} />
    </View>
    <Text style={styles.count}>{`${step}/2`}</Text>
  </View>
);

/**
 * `mirrored` turns over the track alone; the count stands outside it, so its digits stay readable.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  track: { borderRadius: scale(4), backgroundColor: color.white, overflow: 'hidden' },
  mirrored: { transform: [{ scaleX: -1 }] },
  count: { ...font.semiBold, fontSize: scale(14), color: color.white },
});
