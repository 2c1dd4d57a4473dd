/*
 * Lays out the settings, the confirmation alert and the success popup, and leaves every decision
 * to `useBiometricScreen`. A press on the switch opens the alert; its answer either puts the
 * switch back or starts the change, and a change that succeeds opens the popup, whose callback
 * leaves the screen.
 */
import { StatusBar, StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import type { ScreenProps } from '../../../core/navigation/navigate';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { color } from '../../../core/theme/color';
import { SuccessBiometryPopUp } from '../../../shared/biometrics/SuccessBiometryPopUp';
import { LsHeader } from '../../../ui/headers/LsHeader';
import { BiometricSettings } from './BiometricSettings';
import { SecurityAlert } from './SecurityAlert';
import { useBiometricScreen } from './useBiometricScreen';

/** Turns biometric login on and off. */
export function BiometricScreen({ componentId }: ScreenProps) {
  // One flag serves three children: the switch's position, the direction that the alert asks
  // about, and the one that the popup reports. It has to keep its value from the press until the
  // popup closes.
  const { isSwitch, ...screen } = useBiometricScreen(componentId);
  useBackButton(screen.goBack);
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <LsHeader title={translate('biometrics_page_header')} pop={screen.goBack} />
      <BiometricSettings
        isSwitch={isSwitch}
        onPressSwitch={screen.onPressSwitch}
        isChanging={screen.isChanging}
      />
      <SecurityAlert
        showModal={screen.showSecurityAlert}
        isSecurityActivated={isSwitch}
        firstButtonFunction={screen.cancel}
        secondButtonFunction={screen.confirm}
      />
      <SuccessBiometryPopUp
        show={screen.showSccessPopUp}
        callback={screen.finish}
        isActivation={isSwitch}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.white } });
