/*
 * Sets a translated title, marked as a heading for screen readers, above a translated paragraph;
 * with `isInCapitals` the size in `capitals` wins over that of the title.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { text } from '../../../../core/theme/texts';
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

/**
 * Exported so that `RibScreen` can add a second paragraph in the same look when there is no
 * account.
 */
export const explainedStyles = StyleSheet.create({
  block: { gap: scale(8) },
  title: text.heading,
  capitals: { fontSize: scale(15), textTransform: 'uppercase' },
  text: {
    ...text.smallSoftParagraph,
    lineHeight: scale(20),
  },
});
