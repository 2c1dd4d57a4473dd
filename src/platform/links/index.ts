/*
 * Hands a link to the phone once `addressOf` has found an address of its kind. A refused address
 * and a failed opening both come out as false.
 */
import { Linking, Platform } from 'react-native';
import { addressOf } from './addressOf';
import type { OpenAppSettings, OpenUrl } from './types';

const mapAddress = Platform.OS === 'ios' ? 'maps:?q=' : 'geo:0,0?q=';

export const openUrl: OpenUrl = async (link) => {
  const address = addressOf(link, mapAddress);
  if (!address) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
};

export const openAppSettings: OpenAppSettings = () => Linking.openSettings().catch(() => undefined);
