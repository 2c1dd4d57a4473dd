import { StyleSheet } from 'react-native';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';

/** The cards of a screen that asks for documents stand in one column, as wide as its button. */
export const cardStyles = StyleSheet.create({
  card: {
    padding: scale(14),
    borderRadius: scale(13),
    borderWidth: 1,
    borderColor: color.gallery,
    backgroundColor: color.white,
  },
  // 95 % of it make the width of the button.
  page: { alignSelf: 'center', alignItems: 'center', width: `${90 / 0.95}%`, gap: scale(16) },
  column: { width: '95%', alignSelf: 'center' },
});
