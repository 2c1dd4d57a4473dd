import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Rule } from './Rule';

/** A line, and one or two values under it. */
export const ValueRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.part}>
    <Rule />
    <View style={styles.row}>{children}</View>
  </View>
);

type ValueProps = {
  title?: string;
  /** A text, or a view such as `DateBox`. */
  children?: ReactNode;
  tint?: string;
  titleTint?: string;
  /** The second one of a row. */
  isNarrow?: boolean;
};

/** A value under its title. */
export const Value = ({ title, children, isNarrow = false, ...tints }: ValueProps) => (
  <View style={[styles.value, isNarrow && styles.narrow]}>
    {!!title && <Text style={[styles.title, tinted(tints.titleTint)]}>{title}</Text>}
    {typeof children === 'string' || typeof children === 'number' ? (
      <Text style={[styles.text, tinted(tints.tint)]}>{children}</Text>
    ) : (
      children
    )}
  </View>
);

const tinted = (tint?: string) => tint !== undefined && { color: tint };

const styles = StyleSheet.create({
  part: { gap: scale(12) },
  row: { flexDirection: 'row', gap: scale(10) },
  value: { flex: 1, alignItems: 'flex-start', gap: scale(4) },
  narrow: { flex: 0.7 },
  title: { ...font.semiBold, fontSize: scale(12), color: color.grey },
  // A long number breaks at the end of its column.
  text: { maxWidth: '100%', ...font.bold, fontSize: scale(14), color: color.darkGrey },
});
