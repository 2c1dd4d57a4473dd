import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  /** Of the field, or of the first line of a taller one. */
  height: number;
  /** From the field's edge. */
  inset: number;
  children: ReactNode;
};

/** Stands over the end of a field, half-way up. Place it after the field, in a view of their own. */
export const FieldEnd = ({ height, inset, children }: Props) => (
  <View style={[styles.end, { height, end: inset }]}>{children}</View>
);

const styles = StyleSheet.create({
  end: { position: 'absolute', top: 0, justifyContent: 'center', pointerEvents: 'box-none' },
});
