import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { color as palette } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { DateBox } from '../../../../ui/basics/DateBox';
import { cardPadding } from './FolderCard';

type Props = {
  /** Of the status. */
  color: string;
  name?: string;
  /** Under the name: what the insurer does, or how he paid. */
  line?: string | null;
  /** Of the last step. */
  date?: string | null;
  /** What stands at the end: a chevron, or the pencil. */
  children?: ReactNode;
};

/** Where a folder stands: first in its card. */
export const StatusStrip = ({ color, name, line, date, children }: Props) => (
  <View style={styles.row}>
    <View style={[styles.bar, { backgroundColor: color }]} />
    <View style={styles.texts}>
      {!!name && <Text style={[styles.name, { color }]}>{name}</Text>}
      {!!line && <Text style={styles.line}>{line}</Text>}
      {!!date && <DateBox date={date} />}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: scale(12) },
  bar: {
    width: scale(6),
    minHeight: scale(44),
    alignSelf: 'stretch',
    // It stands on the card's edge.
    marginStart: -cardPadding,
    borderTopEndRadius: scale(6),
    borderBottomEndRadius: scale(6),
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: scale(4) },
  name: { ...font.bold, fontSize: scale(16) },
  line: { ...font.bold, fontSize: scale(13), color: palette.darkGrey },
});
