import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EmptySearch } from '../../assets/errors/EmptySearch';
import { text } from '../../core/theme/texts';
import { scale } from '../../core/theme/windowDimensions';
import { LiveText } from './LiveText';

type Props = {
  text: string;
  /** Of the drawing. */
  size?: number;
  style?: StyleProp<ViewStyle>;
  /** A way out. */
  children?: ReactNode;
};

/** In place of what was searched for, or of the entries of an empty list. */
export const NoResult = ({ text, size = scale(50), style, children }: Props) => (
  <View style={[styles.box, style]}>
    <EmptySearch width={size} height={size} />
    <LiveText style={styles.text}>{text}</LiveText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: scale(16), padding: scale(32) },
  text: {
    textAlign: 'center',
    ...text.label,
    lineHeight: scale(22),
  },
});
