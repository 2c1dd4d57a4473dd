import { StyleSheet, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { reach } from '../../../../ui/headers/reach';
import { Icon } from '../../../../ui/icon/Icon';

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

const size = Math.round(scale(24));

const styles = StyleSheet.create({
  area: { alignSelf: 'center' },
  disc: {
    width: size,
    height: size,
    borderRadius: size / 2,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: color.forestGreen,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.feta,
  },
});
