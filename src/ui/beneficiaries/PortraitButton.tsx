/*
 * Wraps a beneficiary's portrait in a button and lays a small camera badge over its lower corner.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icon/Icon';
import { BenifitPortrait } from './BenifitPortrait';

/**
 * `size` is left out because the button fixes it. `BenifitPortrait` shows the photo just for a
 * record whose type is the principal's.
 */
type Props = Pick<ComponentProps<typeof BenifitPortrait>, 'benifit' | 'photo'> & {
  onPress: () => void;
};

/** The member's own portrait. A press leads to the choice of another picture. */
export const PortraitButton = ({ onPress, ...portrait }: Props) => (
  <Touchable onPress={onPress} accessibilityLabel={translate('profil_details_image_title')}>
    <BenifitPortrait {...portrait} size={scale(72)} />
    <View style={styles.camera}>
      <Icon name="camera" size={scale(14)} color={color.forestGreen} />
    </View>
  </Touchable>
);

/**
 * `end` follows the writing direction, so the badge moves to the left in Arabic. Icon 14 plus
 * twice the padding of 5 makes 24, whose half is the radius.
 */
const styles = StyleSheet.create({
  camera: {
    position: 'absolute',
    end: 0,
    bottom: 0,
    padding: scale(5),
    borderRadius: scale(12),
    borderWidth: 1,
    borderColor: color.gallery,
    backgroundColor: color.white,
  },
});
