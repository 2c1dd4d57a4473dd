import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { text } from '../../core/theme/texts';
import { scale } from '../../core/theme/windowDimensions';
import { LiveText } from '../../ui/basics/LiveText';
import { DialogTitle } from '../../ui/layer/Dialog';

type Props = {
  title: string;
  /** Where was searched. */
  place: string;
  /** How many there are, in words. */
  count: string;
};

/** Over the list of what a search on the map has found. */
export const ResultsHead = ({ title, place, count }: Props) => (
  <View style={styles.head}>
    <DialogTitle style={styles.title}>{title}</DialogTitle>
    <View style={styles.line}>
      <Text style={styles.place}>{place}</Text>
      <LiveText style={styles.count}>{count}</LiveText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: { gap: scale(6), paddingBottom: scale(14) },
  title: text.cardTitle,
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  place: { flexShrink: 1, ...font.medium, fontSize: scale(14), color: color.grey },
  count: {
    ...font.semiBold,
    fontSize: scale(14),
    // Of the style alone: a screen reader may spell what is written in capitals.
    textTransform: 'uppercase',
    color: color.forestGreen,
  },
});
