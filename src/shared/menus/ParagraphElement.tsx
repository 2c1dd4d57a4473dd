/*
 * Draws one pressable row of a side menu, icon first and title after it, from the item that
 * MenuSections spreads into its props. The row runs the item's onPress as it is and keeps no
 * state.
 */
import { StyleSheet, Text } from 'react-native';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';
import { Touchable } from '../../ui/buttons/Touchable';
import { Icon } from '../../ui/icon/Icon';
import { menuMargin } from './menuMargin';
import type { SideMenuItem } from './SideMenu';

/** An entry of a side menu. */
export const ParagraphElement = ({ icon, title, onPress }: SideMenuItem) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Icon name={icon} size={scale(26)} color={color.grey} />
    <Text style={styles.title}>{title}</Text>
  </Touchable>
);

/**
 * The row grows with the screen but is never lower than 44: if scale(46) came to 41, Math.max
 * would still give 44. The title may shrink, so a long one wraps beside the icon instead of
 * pushing past the edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(14),
    minHeight: Math.max(scale(46), 44),
    paddingHorizontal: menuMargin,
    paddingVertical: scale(6),
  },
  title: {
    flexShrink: 1,
    ...font.medium,
    fontSize: scale(16),
    lineHeight: scale(21),
    color: color.emperor,
  },
});
