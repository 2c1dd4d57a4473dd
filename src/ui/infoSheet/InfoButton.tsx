import { StyleSheet, View } from 'react-native';
import { InfoIcon } from '../../assets/icons/InfoIcon';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { Touchable } from '../buttons/Touchable';

type Props = {
  onPress: () => void;
  /** What it explains, for screen readers, where several stand on a screen. */
  about?: string;
  testID?: string;
};

/** The round "i" that opens an explanation. */
export const InfoButton = ({ onPress, about = '', testID }: Props) => (
  <Touchable
    onPress={onPress}
    style={styles.area}
    accessibilityLabel={`${translate('cancel_pec_info_sheet_title')} ${about}`.trim()}
    testID={testID}
  >
    <View style={styles.circle}>
      <InfoIcon width={scale(13)} height={scale(13)} />
    </View>
  </Touchable>
);

const size = Math.round(scale(24));

/** A finger needs more room than the circle. */
const reach = 10;

const styles = StyleSheet.create({
  area: { padding: reach, margin: -reach },
  circle: {
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.silverChalice,
  },
});
