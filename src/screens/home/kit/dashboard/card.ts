import { StyleSheet } from 'react-native';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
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
  title: { ...font.bold, fontSize: scale(16), color: color.mineShaft },
  text: {
    ...font.medium,
    fontSize: scale(13),
    lineHeight: scale(19),
    color: color.greyishBrown,
  },
});
