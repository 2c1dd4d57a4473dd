/*
 * Lays out the head of a list sheet as a single row, an icon followed by a dialog title, with a
 * thin line beneath. It keeps no state, and the title comes from the caller already translated.
 */
import { StyleSheet, View } from 'react-native';
import { color } from '../../../../core/theme/color';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import type { IconName } from '../../../../ui/icon/glyphs';
import { Icon } from '../../../../ui/icon/Icon';
import { DialogTitle } from '../../../../ui/layer/Dialog';

/** Over a list of the member's own, with the icon that opened it. */
export const ListTitle = ({ icon, title }: { icon: IconName; title: string }) => (
  <View style={styles.row}>
    <Icon name={icon} size={scale(24)} color={color.forestGreen} />
    <DialogTitle style={styles.title}>{title}</DialogTitle>
  </View>
);

/**
 * The title's flex of 1 gives it the width that the icon and the gap leave.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    marginHorizontal: scale(20),
    paddingVertical: scale(12),
    borderBottomWidth: 1,
    borderColor: color.alto,
  },
  title: { flex: 1, ...text.heading },
});
