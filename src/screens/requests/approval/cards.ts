import { StyleSheet } from 'react-native';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';

/** The white cards of the steps, and what stands on several of them. */
export const cards = StyleSheet.create({
  card: {
    gap: scale(14),
    padding: scale(16),
    borderRadius: scale(13),
    backgroundColor: color.white,
    boxShadow: `0 2px 10px ${color.blackWith10Opacity}`,
  },
  benifit: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  texts: { flex: 1, gap: scale(2) },
  name: text.cardTitle,
  detail: text.detail,
});
