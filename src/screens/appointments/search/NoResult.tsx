/*
 * Shows a picture over a centred text that screen readers announce politely, once they have
 * finished speaking. It takes a text key and translates it itself, unlike the NoResult of
 * ui/basics, which its callers here give a text already translated.
 */
import { StyleSheet, Text, View } from 'react-native';
import { EmptySearch } from '../../../assets/errors/EmptySearch';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';

/** In place of the entries of an empty list. */
export const NoResult = ({ text }: { text: TextKey }) => (
  <View style={styles.box}>
    <EmptySearch width={scale(50)} height={scale(50)} />
    <Text style={styles.text} aria-live="polite">
      {translate(text)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: scale(16), padding: scale(32) },
  text: {
    textAlign: 'center',
    ...font.medium,
    fontSize: scale(15),
    lineHeight: scale(22),
    color: color.greyishBrown,
  },
});
