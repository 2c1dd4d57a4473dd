/*
 * Lays out label and value pairs in rows of one or two columns. With a second entry the first
 * takes `startWidth` and the second the remainder, 60% and 40% by default; an entry on its own
 * fills the row.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { RecapEntry, type RecapEntryProps } from './RecapEntry';

/**
 * The label of a row's first entry is the row's React key, so it must differ from row to row.
 */
export type RecapRowsProps = {
  /** Up to two values beside each other. */
  rows: readonly (readonly [RecapEntryProps, RecapEntryProps?])[];
  /** Of the first column. */
  startWidth?: DimensionValue;
};

/** Values of the request, with a line between their rows. */
export const RecapRows = ({ rows, startWidth = '60%' }: RecapRowsProps) => (
  <View>
    {rows.map(([start, end], position) => (
      <View key={start.label} style={[styles.row, position > 0 && styles.next]}>
        <View style={[styles.start, end ? { width: startWidth } : styles.rest]}>
          <RecapEntry {...start} />
        </View>
        {end && (
          <View style={styles.rest}>
            <RecapEntry {...end} />
          </View>
        )}
      </View>
    ))}
  </View>
);

/**
 * `next` is put on all rows but the first. Its equal margin and padding set the line midway
 * between two rows. `rest` serves the second column and also a first one that stands alone.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  next: {
    marginTop: scale(14),
    paddingTop: scale(14),
    borderTopWidth: 1,
    borderColor: color.gallery,
  },
  start: { paddingEnd: scale(12) },
  rest: { flex: 1 },
});
