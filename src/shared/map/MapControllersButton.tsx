/*
 * Draws a square icon button over the map. A press calls `setRegion` whether or not the region has
 * changed: `regionChanged` only picks the filled or the outlined icon. As there is no text, the
 * translated label is what a screen reader says.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { scale, verticalScale } from '../../core/theme/windowDimensions';
import { Touchable } from '../../ui/buttons/Touchable';
import { Icon } from '../../ui/icon/Icon';
import { floating } from './floating';

type Props = { regionChanged: boolean; setRegion: () => void };

/** Floats over a corner of the map: back to where it was. */
export const MapControllersButton = ({ regionChanged, setRegion }: Props) => (
  <Touchable
    onPress={setRegion}
    style={[floating, styles.button]}
    accessibilityLabel={translate('map_recentre')}
  >
    <Icon
      name={regionChanged ? 'navigation-variant' : 'navigation-variant-outline'}
      size={scale(16.5)}
      color={color.pizazz}
    />
  </Touchable>
);

/**
 * One value for width and height keeps the button square.
 */
const size = scale(35.2);

const styles = StyleSheet.create({
  button: {
    bottom: verticalScale(55),
    end: scale(15),
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(8),
  },
});
