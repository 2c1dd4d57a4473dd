/*
 * Draws a one-row prompt: a mark, a text and a button that hands its press to openUpdateSheet. The
 * caller decides when it is shown and what opens. The mark is hidden from screen readers, as the
 * text alone carries the message, and it ignores the phone's font size so that it does not outgrow
 * its fixed disc.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { disc } from '../../../core/theme/disc';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../../ui/buttons/Touchable';

/** Asks a member where help would find him. */
export const SosNotif = ({ openUpdateSheet }: { openUpdateSheet: () => void }) => (
  <View style={styles.row}>
    <View style={styles.badge} aria-hidden>
      <Text allowFontScaling={false} style={styles.mark}>
        !
      </Text>
    </View>
    <Text style={styles.text}>{translate('lumo_sos_notif_desc')}</Text>
    <Touchable onPress={openUpdateSheet} style={styles.button}>
      <Text style={styles.label}>{translate('lumo_sos_popup_update_button_label')}</Text>
    </Touchable>
  </View>
);

/**
 * The text takes the width that badge and button leave, so a long translation wraps inside the
 * row. The button's minHeight is not scaled, so it does not shrink with the window.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    padding: scale(10),
    borderWidth: 1,
    borderColor: color.alto,
    borderRadius: scale(13),
    backgroundColor: color.white,
  },
  badge: disc(24, color.yellow),
  mark: { ...font.extraBold, fontSize: scale(15), color: color.white },
  text: { flex: 1, ...text.detail },
  button: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: scale(14),
    borderRadius: scale(13),
    backgroundColor: color.forestGreen,
  },
  label: { ...font.bold, fontSize: scale(13), color: color.white },
});
