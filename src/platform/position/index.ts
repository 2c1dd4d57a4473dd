/*
 * Finds the phone's position through expo-location and names the reason when there is none.
 * `locate` checks the location services, then access, and searches last; `inTime` limits the whole
 * chain, the question to the member included.
 */
import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { inTime } from './inTime';
import type { AskAccess, FindPosition, NoPosition, Position } from './types';

const because = (reason: NoPosition) => Promise.reject(reason);

async function locate(asks: boolean): Promise<Position> {
  // An iPhone refuses access without a question while they are off.
  if (!(await hasServicesEnabledAsync())) return because('off');
  const access = await (asks
    ? requestForegroundPermissionsAsync()
    : getForegroundPermissionsAsync());
  if (!access.granted) return because('denied');
  try {
    const { coords } = await getCurrentPositionAsync({
      accuracy: Accuracy.High,
      mayShowUserSettingsDialog: asks,
    });
    return { latitude: coords.latitude, longitude: coords.longitude };
  } catch (error) {
    const { code } = error as { code?: string };
    // Only this code says that the phone's settings stand in the way. Any other failure, with or
    // without a code, counts as no position found.
    return because(code === 'ERR_LOCATION_SETTINGS_UNSATISFIED' ? 'off' : 'none');
  }
}

export const findPosition: FindPosition = (asks = true) => inTime(locate(asks));

export const askAccess: AskAccess = async () =>
  (await requestForegroundPermissionsAsync().catch(() => null))?.granted ?? false;
