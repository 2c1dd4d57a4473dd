/*
 * Draws a banner with a notice and a button that closes it. It keeps no state: onClose tells the
 * owner, which decides whether the banner is still drawn.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { Notice } from '../../../ui/infoSheet/Notice';

/**
 * The least height, not a fixed one: with a long translation or large letters the banner grows
 * beyond it.
 */
export const infoViewHeight = scale(62);

/** Advises to call a pharmacy before going there. */
export const InfoView = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.banner}>
    <View style={styles.text}>
      <Notice text={translate('pharmacy_info_view_text')} />
    </View>
    <Touchable onPress={onClose} style={styles.close} accessibilityLabel={translate('alert_close')}>
      <Icon name="close" size={scale(20)} color={color.darkGrey} />
    </Touchable>
  </View>
);

/**
 * The text takes the width that the close button leaves.
 */
const styles = StyleSheet.create({
  banner: { flexDirection: 'row', minHeight: infoViewHeight, backgroundColor: color.yellowDark },
  text: { flex: 1 },
  close: { justifyContent: 'center', paddingHorizontal: scale(14) },
});
