import { StyleSheet, Text, type TextProps } from 'react-native';
import { footRoom } from '../../core/theme/texts';

/** A text that is cut at the end of its line, but not the feet of its Arabic letters. */
export const OneLine = ({ style, ...props }: Omit<TextProps, 'numberOfLines'>) => (
  <Text {...props} numberOfLines={1} style={[footRoom, style, styles.cut]} />
);

// The next line of a text that has several would show on phones.
const styles = StyleSheet.create({ cut: { overflow: 'hidden' } });
