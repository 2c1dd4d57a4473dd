/*
 * Draws a small pencil in a dashed disc and calls onPress when it is touched. The touchable area
 * takes its size from reach and not from the disc, which is only the visible part.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { disc } from '../../../../core/theme/disc';
import { scale } from '../../../../core/theme/windowDimensions';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';

/**
 * Must be translated already: it is appended as it is to the word for editing, so the label reads
 * "Modifier" followed by the name.
 */
type Props = {
  /** What it changes, for a screen reader. */
  name: string;
  onPress: () => void;
};

/** Stands beside a value that can be corrected. */
export const EditPencil = ({ name, onPress }: Props) => (
  <Touchable
    onPress={onPress}
    accessibilityLabel={`${translate('profil_details_edit_info_sup')} ${name}`}
    style={[reach, styles.area]}
  >
    <View style={styles.disc}>
      <Icon name="pencil-outline" size={scale(13)} color={color.forestGreen} />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  area: { alignSelf: 'center' },
  disc: {
    ...disc(24, color.feta),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: color.forestGreen,
  },
});
