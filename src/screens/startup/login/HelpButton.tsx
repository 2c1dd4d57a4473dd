/*
 * Draws the help button of the login, a headset, a thin divider and a label in one row, and passes
 * a press on to its owner.
 */
import { StyleSheet, Text } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';

export const HelpButton = ({ callback }: { callback: () => void }) => (
  <Touchable onPress={callback} style={styles.button}>
    <Icon name="headset" size={scale(20)} color={color.white} />
    <Divider width={1} height={scale(16)} color={color.white50Opacity} />
    <Text style={styles.label}>{translate('login_help')}</Text>
  </Touchable>
);

/**
 * The minimum height is left unscaled, so the area to press stays at least 44 high on small
 * screens too.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: scale(8), minHeight: 44 },
  label: {
    ...font.semiBold,
    fontSize: scale(14),
    color: color.white,
  },
});
