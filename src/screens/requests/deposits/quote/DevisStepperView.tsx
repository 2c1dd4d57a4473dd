/*
 * Draws the progress of a quote's form through StepIcon, out of three steps, and flips the drawing
 * when isRTL() is true.
 */
import { StyleSheet, View } from 'react-native';
import { StepIcon } from '../../../../assets/icons/StepIcon';
import { isRTL } from '../../../../core/i18n/i18n';
import { scale } from '../../../../core/theme/windowDimensions';

/** A bar that fills up with the steps. */
export const DevisStepperView = ({ step }: { step: number }) => (
  <View style={isRTL() && styles.mirrored}>
    <StepIcon step={step} total={3} width={scale(200)} height={scale(9)} />
  </View>
);

/**
 * A scaleX of -1 mirrors the bar left to right.
 */
const styles = StyleSheet.create({ mirrored: { transform: [{ scaleX: -1 }] } });
