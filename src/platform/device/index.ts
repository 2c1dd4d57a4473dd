/*
 * Describes the phone and the installed app. Everything but the id is read once, when this module
 * loads, and what the system leaves unknown becomes an empty string.
 */
import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { Platform } from 'react-native';
import type { Device } from './types';

const system = Platform.OS === 'ios' ? 'ios' : 'android';

export const device: Device = {
  system,
  brand: ExpoDevice.brand ?? '',
  model: ExpoDevice.modelName ?? '',
  systemVersion: ExpoDevice.osVersion ?? '',
  bundleId: Application.applicationId ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  locale: Intl.DateTimeFormat().resolvedOptions().locale,
  async uniqueId() {
    // Android answers at once, iOS with a promise that may hold null.
    if (system === 'android') return Application.getAndroidId();
    return (await Application.getIosIdForVendorAsync()) ?? '';
  },
};
