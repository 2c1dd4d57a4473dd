import { StyleSheet, View } from 'react-native';
import { SmilingFace } from '../../assets/startup/SmilingFace';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { TextButton } from '../../ui/popups/TextButton';
import { BiometryAlert } from './BiometryAlert';

type Props = {
  show: boolean;
  /** Hides it. */
  callback: () => void;
  /** Whether biometric login was turned on or off. */
  isActivation: boolean;
};

export const SuccessBiometryPopUp = ({ show, callback, isActivation }: Props) => (
  <BiometryAlert
    visible={show}
    drawing={<SmilingFace color={color.forestGreen} width={scale(56)} height={scale(56)} />}
    title={translate(
      isActivation
        ? 'biometrics_success_alert_title'
        : 'biometrics_success_desactivation_alert_title',
    )}
    message={translate(
      isActivation
        ? 'biometrics_success_alert_activation_text'
        : 'biometrics_success_alert_disactivation_text',
    )}
  >
    <View style={styles.button}>
      <TextButton label={translate('ok')} color={color.forestGreen} onPress={callback} />
    </View>
  </BiometryAlert>
);

const styles = StyleSheet.create({ button: { alignSelf: 'flex-end', marginHorizontal: scale(8) } });
