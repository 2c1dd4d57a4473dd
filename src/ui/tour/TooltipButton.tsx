/*
 * Draws a green button with a white label and leaves the press to its owner. The test ids are the
 * same whatever the label says.
 */
import { StyleSheet, Text } from 'react-native';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { Touchable } from '../buttons/Touchable';

type Props = { onPress: () => void; label: string };

export const TooltipButton = ({ onPress, label }: Props) => (
  <Touchable onPress={onPress} style={styles.area} testID="tourguide_button">
    <Text style={styles.label} testID="tourguide_button_label">
      {label}
    </Text>
  </Touchable>
);

/**
 * The width is only a minimum: a short label still gets 110, a longer translation widens the
 * button.
 */
const styles = StyleSheet.create({
  area: {
    minWidth: 110,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 9,
    borderRadius: 9,
    backgroundColor: color.forestGreen,
  },
  label: { ...font.semiBold, fontSize: 15, color: color.white },
});
