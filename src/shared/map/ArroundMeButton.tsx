/*
 * Lays an icon and a translated label side by side in a button, placed by its own distances on top
 * of the shared `floating` style. A press goes straight to `searchByLocation`, which is optional:
 * without it the button is still drawn.
 */
import { StyleSheet, Text } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale, verticalScale } from '../../core/theme/windowDimensions';
import { Touchable } from '../../ui/buttons/Touchable';
import { Icon } from '../../ui/icon/Icon';
import { floating } from './floating';

/** Floats over a corner of the map: a search around the phone. */
export const ArroundMeButton = ({ searchByLocation }: { searchByLocation?: () => void }) => (
  <Touchable onPress={searchByLocation} style={[floating, styles.button]}>
    <Icon name="crosshairs-gps" size={scale(25)} color={color.forestGreen} />
    <Text style={styles.label}>{translate('pharmacy_search_arround_me_button')}</Text>
  </Touchable>
);

/**
 * `start` follows the reading direction: left in French, right in Arabic.
 */
const styles = StyleSheet.create({
  button: {
    bottom: verticalScale(60),
    start: scale(20),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    paddingVertical: scale(10),
    paddingHorizontal: scale(14),
    borderRadius: scale(24),
  },
  label: { ...font.semiBold, fontSize: scale(15), color: color.greyishBrown },
});
