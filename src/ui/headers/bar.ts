import { StyleSheet } from 'react-native';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';

/** The green title bars. */
export const bar = StyleSheet.create({
  ground: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scale(56),
    paddingHorizontal: scale(16),
    paddingVertical: scale(12),
    borderBottomStartRadius: scale(16),
    borderBottomEndRadius: scale(16),
    backgroundColor: color.forestGreen,
  },
  title: { fontSize: scale(18), color: color.white, textAlign: 'center' },
});
