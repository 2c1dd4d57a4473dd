/*
 * Sets an icon and a bold text side by side, centred on one line, for use where a row expects a
 * view rather than a plain string.
 */
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import type { IconName } from '../../../../ui/icon/glyphs';
import { Icon } from '../../../../ui/icon/Icon';

type Props = { icon: IconName; text?: string | null };

/** A text with its icon, as the value of a `ValueRow`. */
export const IconText = ({ icon, text }: Props) => (
  <View style={styles.row}>
    <Icon name={icon} size={scale(16)} color={color.grey} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * `flexShrink: 1` with `minWidth: 0` lets a long text wrap inside the row, which itself stops at
 * its parent's width.
 */
const styles = StyleSheet.create({
  row: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: scale(4) },
  text: { flexShrink: 1, minWidth: 0, ...font.bold, fontSize: scale(14), color: color.darkGrey },
});
