/*
 * Stacks a portrait and up to three texts in a centred column. Each text is left out with its own
 * element when it is missing or empty, so the column's gap leaves no hole where it would have
 * stood.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';

export type PersonTexts = {
  /** Over the name, in small letters. */
  label?: string;
  /**
   * Null, undefined and an empty string all hide the line.
   */
  name?: string | null;
  /** Under the name, on a grey ground. */
  band?: string | null;
};

/** Somebody whom a folder names, under a portrait. */
export const Person = ({ portrait, label, name, band }: PersonTexts & { portrait: ReactNode }) => (
  <View style={styles.column}>
    {portrait}
    {!!label && <Text style={styles.label}>{label}</Text>}
    {!!name && <Text style={styles.name}>{name}</Text>}
    {!!band && (
      <View style={styles.band}>
        <Text style={styles.bandText}>{band}</Text>
      </View>
    )}
  </View>
);

/**
 * The column centres its children, so the band needs `alignSelf: 'stretch'` to spread its grey
 * ground over the full width.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: scale(6) },
  label: text.caption,
  name: {
    maxWidth: '100%',
    ...font.bold,
    fontSize: scale(15),
    textAlign: 'center',
    color: color.darkGrey,
  },
  band: {
    alignSelf: 'stretch',
    alignItems: 'center',
    paddingVertical: scale(5),
    borderRadius: scale(6),
    backgroundColor: color.wildSand,
  },
  bandText: { maxWidth: '100%', ...font.bold, fontSize: scale(12), color: color.grey },
});
