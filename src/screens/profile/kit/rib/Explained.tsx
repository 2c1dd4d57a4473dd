import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';

type Props = { title: TextKey; text: TextKey; isInCapitals?: boolean };

/** A title, and what there is to know about what follows. */
export const Explained = ({ title, text, isInCapitals }: Props) => (
  <View style={explainedStyles.block}>
    <Text role="heading" style={[explainedStyles.title, isInCapitals && explainedStyles.capitals]}>
      {translate(title)}
    </Text>
    <Text style={explainedStyles.text}>{translate(text)}</Text>
  </View>
);

export const explainedStyles = StyleSheet.create({
  block: { gap: scale(8) },
  title: { ...font.bold, fontSize: scale(16), color: color.mineShaft },
  capitals: { fontSize: scale(15), textTransform: 'uppercase' },
  text: {
    ...font.regular,
    fontSize: scale(14),
    lineHeight: scale(20),
    color: color.emperor,
  },
});
