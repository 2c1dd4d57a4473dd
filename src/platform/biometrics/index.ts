import * as LocalAuthentication from 'expo-local-authentication';
import { Platform } from 'react-native';
import type { Biometrics } from './types';

/** Failures that say that there was no prompt. */
const notShown: string[] = ['not_available', 'not_enrolled', 'passcode_not_set', 'invalid_context'];

export const biometrics: Biometrics = {
  async sensor() {
    if (!(await LocalAuthentication.isEnrolledAsync())) return null;
    if (Platform.OS !== 'ios') return 'faceAndTouchId';
    const kinds = await LocalAuthentication.supportedAuthenticationTypesAsync();
    const hasFaceId = kinds.includes(LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION);
    return hasFaceId ? 'faceId' : 'touchId';
  },

  async prompt({ message, cancel }) {
    const result = await LocalAuthentication.authenticateAsync({
      promptMessage: message,
      cancelLabel: cancel,
      // The phone's code must not stand in for the member's finger or face.
      disableDeviceFallback: true,
      fallbackLabel: '',
    });
    if (!result.success && notShown.includes(result.error)) throw new Error(result.error);
    return result.success;
  },
};
