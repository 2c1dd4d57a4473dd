/*
 * Draws a dashboard card that asks for a member's emergency details, with a heading, a short text
 * and two answers. The frame and the text styles come from the shared `card` sheet, and the local
 * styles add only the layout. The card keeps no state and opens nothing itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SosIcon } from '../../../../assets/startup/shortcuts/SosIcon';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Divider } from '../../../../ui/basics/Divider';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { TextButton } from '../../../../ui/popups/TextButton';
import { card } from './card';

/**
 * The green button calls the first, the plain text button the second. Neither takes the card away:
 * it stays until the parent no longer renders it.
 */
type Props = { openUpdateSheet: () => void; cancelUpdate: () => void };

/** Invites a member to say where he lives and whom to call in an emergency. */
export const PopUpCardSos = ({ openUpdateSheet, cancelUpdate }: Props) => (
  <View style={[card.box, styles.card]}>
    <View style={styles.head}>
      <SosIcon viewBox="20 9 40 40" width={scale(50)} height={scale(50)} />
      <Text role="heading" style={[card.title, styles.title]}>
        {translate('lumo_sos_popup_title')}
      </Text>
    </View>
    <Divider height={1} color={color.gallery} />
    <Text style={card.text}>{translate('lumo_sos_popup_description')}</Text>
    <View style={styles.buttons}>
      <TextButton
        label={translate('lumo_sos_popup_cancel_button_label')}
        color={color.greyishBrown}
        onPress={cancelUpdate}
      />
      <Touchable onPress={openUpdateSheet} style={styles.update}>
        <Text style={styles.updateLabel}>{translate('lumo_sos_popup_update_button_label')}</Text>
      </Touchable>
    </View>
  </View>
);

/**
 * `title` takes the width left beside the icon, so a long heading wraps instead of running out of
 * the card. The button's `minHeight` is not scaled, so it keeps a height of at least 44 in a small
 * window, and being a minimum it still lets larger text stretch the button.
 */
const styles = StyleSheet.create({
  card: { gap: scale(12) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  title: { flex: 1 },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  update: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: scale(20),
    borderRadius: scale(13),
    backgroundColor: color.forestGreen,
  },
  updateLabel: { ...font.bold, fontSize: scale(15), color: color.white },
});
