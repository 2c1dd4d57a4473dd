/*
 * Draws a thin rounded border around its children and spaces them by the same 16 scaled units as
 * its padding, so fields need no margins of their own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';

/** Frames the fields of a form. */
export const FormPanel = ({ children }: { children: ReactNode }) => (
  <View style={styles.panel}>{children}</View>
);

const styles = StyleSheet.create({
  panel: {
    gap: scale(16),
    padding: scale(16),
    borderWidth: 1,
    borderColor: color.alto,
    borderRadius: scale(13),
  },
});
