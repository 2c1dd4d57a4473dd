/*
 * Shows the thanks after the emergency contact was saved, with a button that closes the toast and,
 * if the owner passes showProfile, a link to the profile. It keeps no state: the toast disappears
 * when closeToast makes the owner take it away.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { Divider } from '../../ui/basics/Divider';
import { DocumentsToastContent } from '../../ui/consent/DocumentsToastContent';
import { TextButton } from '../../ui/popups/TextButton';

/**
 * Without showProfile the link is not drawn at all, and closing is the one thing left to press.
 */
type Props = { closeToast: () => void; showProfile?: () => void };

/** Says that the profile was updated, and leads there. */
export const SucessToastContent = ({ closeToast, showProfile }: Props) => (
  <View style={styles.content}>
    <DocumentsToastContent message="profil_update_info_toast" />
    <Divider width={scale(300)} height={1} color={color.alto} />
    <View style={styles.buttons}>
      <TextButton
        label={translate('profil_update_info_toast_btn')}
        color={color.greyishBrown}
        onPress={closeToast}
      />
      {showProfile && (
        <TextButton
          label={translate('profil_update_info_toast_see_profile')}
          color={color.flushOrange}
          labelStyle={styles.link}
          onPress={() => {
            // The toast is closed before the profile opens, so it doesn't stay behind on the
            // screen that the member leaves and finds again on coming back.
            closeToast();
            showProfile();
          }}
        />
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: scale(12) },
  buttons: { flexDirection: 'row', gap: scale(36), paddingBottom: scale(4) },
  link: { textDecorationLine: 'underline' },
});
