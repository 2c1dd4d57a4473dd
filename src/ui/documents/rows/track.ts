/*
 * Gives the filled bar and the running segment the same track, sized once from the window when the
 * module loads.
 */
import { StyleSheet } from 'react-native';
import { color } from '../../../core/theme/color';
import { windowDimensions } from '../../../core/theme/windowDimensions';

/**
 * `ProgressRow` and `AnimatedProgressBar` calculate with it, so it must stay the track's real
 * width.
 */
export const trackLength = windowDimensions.width * 0.7;

/**
 * Half of it as radius makes the ends round.
 */
const thickness = windowDimensions.height * 0.01;

/** The line along which the bar of a file moves. */
export const trackStyles = StyleSheet.create({
  track: {
    width: trackLength,
    height: thickness,
    borderRadius: thickness / 2,
    overflow: 'hidden',
    backgroundColor: color.gallery,
  },
  fill: { height: '100%', borderRadius: thickness / 2, backgroundColor: color.darkPastelGreen },
});
