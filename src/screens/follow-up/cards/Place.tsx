/*
 * Sets a marker icon and a name side by side. Without a name the icon still shows, next to an
 * empty text. The text may shrink, so a long name wraps within the row.
 */
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Icon } from '../../../ui/icon/Icon';

/** A town, as the value of a `ValueRow`. */
export const Place = ({ name }: { name?: string | null }) => (
  <View style={styles.row}>
    <Icon name="map-marker" size={scale(16)} color={color.grey} />
    <Text style={styles.name}>{name}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
  name: { flexShrink: 1, ...font.bold, fontSize: scale(14), color: color.darkGrey },
});
