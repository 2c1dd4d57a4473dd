import { StyleSheet } from 'react-native';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';

/** Of the steps that scroll. */
export const stepStyles = StyleSheet.create({
  page: { gap: scale(16), paddingTop: scale(28) },
  title: text.title,
  smallCapitals: { fontVariant: ['small-caps'] },
  text: {
    ...text.detail,
    lineHeight: scale(20),
  },
});
