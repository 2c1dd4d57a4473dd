import { StyleSheet } from 'react-native';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';

/** What a page shows reaches under its round corners. */
export const barRadius = scale(16);

/** The green title bars. */
export const bar = StyleSheet.create({
  ground: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scale(56),
    paddingHorizontal: scale(16),
    paddingVertical: scale(12),
    borderBottomStartRadius: barRadius,
    borderBottomEndRadius: barRadius,
    backgroundColor: color.forestGreen,
  },
  title: { fontSize: scale(18), color: color.white, textAlign: 'center' },
});
