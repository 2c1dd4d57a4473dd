/*
 * Draws a button's title, bold and centred, in the colour and size given; in a row it shrinks
 * rather than overflow.
 */
import { StyleSheet, Text } from 'react-native';
import { font } from '../../core/theme/fonts';

type Props = { title?: string; color?: string; size: number; testID?: string };

export const ButtonTitle = ({ title, color, size, testID }: Props) => (
  <Text style={[styles.title, { color, fontSize: size }]} testID={testID}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  title: { flexShrink: 1, ...font.bold, textAlign: 'center' },
});
