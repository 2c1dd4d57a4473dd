/*
 * Shows a translated message beside a tick in a small disc, for a change that was saved. One flag
 * picks the colours of disc, tick and text together.
 */
import { StyleSheet, View } from 'react-native';
import { type TextKey, translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';
import { LiveText } from '../basics/LiveText';
import { Icon } from '../icon/Icon';

type Props = {
  /** What was saved: documents, unless said otherwise. */
  message?: TextKey;
  /**
   * Set it where the ground is coloured: disc and text turn white.
   */
  whiteColor?: boolean;
};

/** What slides in after a change was saved: white on a coloured strip, else green. */
export function DocumentsToastContent(props: Props) {
  const { message = 'amc_documents_update_sucess_msg', whiteColor = false } = props;
  const tint = whiteColor ? color.white : color.forestGreen;
  // The reverse of the disc's colour, or the tick would vanish in it: a green disc has a white
  // tick, a white disc a green one.
  const tick = whiteColor ? color.forestGreen : color.white;
  return (
    <View style={styles.row} role="status">
      <View style={[styles.badge, { backgroundColor: tint }]}>
        <Icon name="check-bold" size={scale(9)} color={tick} />
      </View>
      <LiveText style={[styles.text, { color: tint }]} testID="success_toast_message">
        {translate(message)}
      </LiveText>
    </View>
  );
}

/**
 * The radius is a little under half the side, 7 against 7.7, which makes the badge all but round.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(5.5) },
  badge: {
    width: scale(15.4),
    height: scale(15.4),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(7),
  },
  text: { ...font.semiBold, fontSize: scale(15.4) },
});
