/*
 * Draws a green-rimmed button with a label and, if one is named, an icon after it. The label is
 * translated here, so callers pass the key and not the finished text.
 */
import { StyleSheet, Text } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../../ui/buttons/Touchable';
import type { IconName } from '../../../ui/icon/glyphs';
import { Icon } from '../../../ui/icon/Icon';

/**
 * Without an `icon` the label stands alone in the middle.
 */
type Props = { label: TextKey; icon?: IconName; onPress: () => void };

/** The way to an appointment, as wide as what holds it lets it be. */
export const OutlinedButton = ({ label, icon, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.button}>
    <Text style={styles.label}>{translate(label)}</Text>
    {icon && <Icon name={icon} size={scale(18)} color={color.forestGreen} />}
  </Touchable>
);

/**
 * `minHeight` rather than a fixed height lets the button grow when large letters or a long label
 * need more room.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(8),
    minHeight: scale(40),
    paddingHorizontal: scale(14),
    borderWidth: 1,
    borderRadius: scale(10),
    borderColor: color.forestGreen,
  },
  label: { ...font.semiBold, fontSize: scale(14), color: color.forestGreen },
});
