import { StyleSheet } from 'react-native';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';

/** Of the steps that scroll. */
export const stepStyles = StyleSheet.create({
  page: { gap: scale(16), paddingTop: scale(28) },
  title: { ...font.bold, fontSize: scale(18), color: color.mineShaft },
  smallCapitals: { fontVariant: ['small-caps'] },
  text: {
    ...font.medium,
    fontSize: scale(14),
    lineHeight: scale(20),
    color: color.greyishBrown,
  },
});
