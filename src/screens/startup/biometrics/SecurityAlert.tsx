import { StyleSheet, View } from 'react-native';
import { BiometricIdIcon } from '../../../assets/startup/BiometricIdIcon';
import { translate } from '../../../core/i18n/translate';
import { biometricId } from '../../../core/services/biometricId';
import { color } from '../../../core/theme/color';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { BiometryAlert } from '../../../shared/biometrics/BiometryAlert';
import { TextButton } from '../../../ui/popups/TextButton';

type Props = {
  showModal: boolean;
  /** Whether the member is turning biometric login on or off. */
  isSecurityActivated: boolean;
  /** Cancels. */
  firstButtonFunction: () => void;
  /** Confirms. */
  secondButtonFunction: () => void;
};

const activation = {
  title: 'biometrics_settings_activated_Modale_Title',
  message: 'biometrics_settings_activated_Modale_message',
  confirm: 'biometrics_settings_activate_Modale_button',
} as const;

const deactivation = {
  title: 'biometrics_settings_desactivated_Modale_Title',
  message: 'biometrics_settings_desactivated_Modale_message',
  confirm: 'biometrics_settings_desactivate_Modale_button',
} as const;

export function SecurityAlert({ showModal, isSecurityActivated, ...actions }: Props) {
  const texts = isSecurityActivated ? activation : deactivation;
  return (
    <BiometryAlert
      visible={showModal}
      drawing={
        <BiometricIdIcon
          typeID={biometricId.faceAndTouchID}
          width={scale(56)}
          height={scale(63)}
          color={color.forestGreen}
        />
      }
      title={translate(texts.title)}
      message={translate(texts.message)}
    >
      <View style={styles.buttons}>
        <TextButton
          label={translate('biometrics_settings_cancel_Modale_button')}
          color={color.grey}
          onPress={actions.firstButtonFunction}
        />
        <TextButton
          label={translate(texts.confirm).trim()}
          color={color.forestGreen}
          onPress={actions.secondButtonFunction}
        />
      </View>
    </BiometryAlert>
  );
}

const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: verticalScale(20),
    paddingHorizontal: scale(8),
    borderTopWidth: 1,
    borderTopColor: color.alto,
  },
});
