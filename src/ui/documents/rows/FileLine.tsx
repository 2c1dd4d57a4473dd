/*
 * Lays out an icon, a readable name and a date in one line, for display only: it has no press
 * handling.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { readableName } from '../../basics/shortNames';

/**
 * Without a date its `Text` is still drawn, only empty.
 */
type Props = { icon: ReactNode; name: string; date?: string | null };

/** A stored file, as lists show it. */
export const FileLine = ({ icon, name, date }: Props) => (
  <View style={styles.line}>
    <View style={styles.icon}>{icon}</View>
    <View style={styles.texts}>
      <Text style={styles.name}>{readableName(name)}</Text>
      <Text style={styles.date}>{date}</Text>
    </View>
  </View>
);

/**
 * Fixes the box and not the icon itself, so names line up whatever icon is passed in.
 */
const iconSize = scale(40);

/**
 * `flex: 1` gives the texts the width that the icon leaves, so a long name wraps instead of
 * running out of the line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(10) },
  icon: {
    width: iconSize,
    height: iconSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(8),
    backgroundColor: color.wildSand,
  },
  texts: { flex: 1, gap: scale(2) },
  name: { ...font.semiBold, fontSize: scale(14), color: color.darkGrey },
  date: { ...font.medium, fontSize: scale(12), color: color.flushOrange },
});
