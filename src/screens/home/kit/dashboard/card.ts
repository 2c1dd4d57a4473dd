import { StyleSheet } from 'react-native';
import { color } from '../../../../core/theme/color';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';

/** The white cards of the dashboards. */
export const card = StyleSheet.create({
  box: {
    padding: scale(16),
    borderWidth: 1,
    borderColor: color.gallery,
    borderRadius: scale(16),
    backgroundColor: color.white,
  },
  title: text.heading,
  text: {
    ...text.note,
    lineHeight: scale(19),
  },
});
