/*
 * Renders the translated title of a group as a heading for assistive technology.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { type TextKey, translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';

/**
 * `title` is a translation key, not a finished text. `style` is applied after the heading's own
 * style and wins where both set a property.
 */
type Props = { title: TextKey; style?: StyleProp<TextStyle> };

/** Stands over a group of a family. */
export const BenifitHeading = ({ title, style }: Props) => (
  <Text role="heading" style={[styles.heading, style]}>
    {translate(title)}
  </Text>
);

const styles = StyleSheet.create({
  heading: {
    marginBottom: scale(8),
    ...font.semiBold,
    fontSize: scale(13),
    color: color.grey,
  },
});
