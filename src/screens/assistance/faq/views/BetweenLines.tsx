/*
 * Draws a text with a thin line on either side, for the word between search and themes and for the
 * link to more questions.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { Divider } from '../../../../ui/basics/Divider';

type Props = { text: string; style: StyleProp<TextStyle> };

/** A text in the middle of a line across the page. */
export const BetweenLines = ({ text, style }: Props) => (
  <View style={styles.row}>
    <Line />
    <Text style={style}>{text}</Text>
    <Line />
  </View>
);

/**
 * Both take an equal share of the width that the text leaves.
 */
const Line = () => (
  <View style={styles.line}>
    <Divider height={1} color={color.alto} />
  </View>
);

/**
 * The row stretches itself, as a parent that centres its children would otherwise shrink it.
 */
const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  line: { flex: 1 },
});
