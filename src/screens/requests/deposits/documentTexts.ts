import { StyleSheet } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';

/** The step of the documents, and what stands over their cards. */
export const documentTexts = StyleSheet.create({
  page: { gap: scale(16), paddingTop: scale(28) },
  title: { ...font.bold, fontSize: scale(18), color: color.mineShaft },
  text: {
    ...font.medium,
    fontSize: scale(14),
    lineHeight: scale(20),
    color: color.greyishBrown,
  },
});
