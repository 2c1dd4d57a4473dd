/*
 * Shows a confirmation with a picture, a message and two buttons before a member logs out. It
 * holds no state: the parent decides through showModal whether it is visible, and each button only
 * calls the function it was given. Closing the alert after either answer is therefore up to the
 * parent, as is the logout itself.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { Icon } from '../../../ui/icon/Icon';
import { PictureAlert } from '../../../ui/popups/PictureAlert';
import { TextButton } from '../../../ui/popups/TextButton';

/**
 * The order follows the buttons on screen: the first is "no", on the left in a left-to-right
 * layout, and the second is "yes".
 */
type Props = {
  /**
   * Passed straight on as visible, so the alert stays in the tree while hidden.
   */
  showModal: boolean;
  /** Stays. */
  firstButtonFunction: () => void;
  /** Leaves. */
  secondButtonFunction: () => void;
};

/** Asks before a member logs out. */
export const LogoutAlert = ({ showModal, firstButtonFunction, secondButtonFunction }: Props) => (
  <PictureAlert
    visible={showModal}
    drawing={<Icon name="power" size={scale(40)} color={color.flushOrange} />}
    drawingTestID="profile_logout_icon"
    title={translate('profile_logout_title')}
    titleTestID="profile_logout_title"
    message={translate('profile_logout_message')}
    messageTestID="profile_logout_message"
  >
    <View style={styles.buttons}>
      <TextButton
        label={translate('no')}
        color={color.emperor}
        onPress={firstButtonFunction}
        accessibilityLabel="profile_logout_no_button"
        labelTestID="profile_logout_no_text"
      />
      <TextButton
        label={translate('yes')}
        color={color.forestGreen}
        onPress={secondButtonFunction}
        accessibilityLabel="profile_logout_yes_button"
        labelTestID="profile_logout_yes_text"
      />
    </View>
  </PictureAlert>
);

/**
 * The border above the row separates the answers from the message.
 */
const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    paddingTop: scale(18),
    borderTopWidth: 1,
    borderColor: color.alto,
  },
});
