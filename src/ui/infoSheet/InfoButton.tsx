/*
 * Wraps a small info icon in a Touchable that reports presses through onPress. Its spoken label
 * joins a translated title and about: "Information" and "refunds" give "Information refunds".
 * Without about, trim removes the space left at the end.
 */
import { StyleSheet, View } from 'react-native';
import { InfoIcon } from '../../assets/icons/InfoIcon';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { disc } from '../../core/theme/disc';
import { scale } from '../../core/theme/windowDimensions';
import { reachOf } from '../buttons/reach';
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
      <InfoIcon width={scale(13)} height={scale(13)} color={color.emperor} />
    </View>
  </Touchable>
);

/**
 * The area takes the touch and the circle is only drawn, so either can change size without the
 * other.
 */
const styles = StyleSheet.create({
  area: reachOf(10),
  circle: disc(24, color.alto),
});
