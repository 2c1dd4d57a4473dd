/*
 * Shows a date in a small grey box, after a calendar icon and a thin bar. The text is drawn as it
 * comes, without formatting; for null or undefined it stays empty while the icon and the bar
 * remain.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CalendarIcon } from '../../assets/icons/CalendarIcon';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';
import { Divider } from './Divider';

/** A date of a folder, as the servers send it. */
export const DateBox = ({ date, testID }: { date?: string | null; testID?: string }) => (
  <View style={styles.box}>
    <CalendarIcon width={scale(13)} height={scale(13)} />
    <Divider width={1} height={scale(13)} color={color.silver} />
    <Text style={styles.date} testID={testID}>
      {date}
    </Text>
  </View>
);

/**
 * Sizes go through scale, so the box keeps its proportions to the icon and the bar.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(6),
    paddingHorizontal: scale(8),
    paddingVertical: scale(4),
    borderRadius: scale(6),
    backgroundColor: color.concrete,
  },
  date: { ...font.bold, fontSize: scale(12), color: color.greyishBrown },
});
