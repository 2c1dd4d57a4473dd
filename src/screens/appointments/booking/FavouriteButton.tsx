/*
 * Shows whether a doctor is a favourite and passes on the tap. It keeps no state, so the heart
 * changes only when the caller brings a new `isFavourite`.
 */
import { StyleSheet, Text } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';

type Props = { isFavourite: boolean; onPress: () => void };

/** Keeps a doctor among the favourites, or no longer. */
export function FavouriteButton({ isFavourite, onPress }: Props) {
  // One tint for the heart and the words. The words change as well, so colour isn't the only sign.
  const tint = isFavourite ? color.yellow : color.grey;
  return (
    <Touchable onPress={onPress} style={styles.button}>
      <Icon name="heart" size={scale(24)} color={tint} />
      <Text style={[styles.text, { color: tint }]}>
        {translate(
          isFavourite ? 'doctor_detail_screen_added_favorite' : 'doctor_detail_screen_add_favorite',
        )}
      </Text>
    </Touchable>
  );
}

/**
 * Minimum sizes, not fixed ones, let a longer translation widen the button.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: scale(72),
    minHeight: scale(56),
  },
  text: { textAlign: 'center', ...font.semiBold, fontSize: scale(12) },
});
