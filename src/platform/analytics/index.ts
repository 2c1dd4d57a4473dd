import { getAnalytics, logEvent as logToAnalytics } from '@react-native-firebase/analytics';
import type { LogEvent } from './types';

export const logEvent: LogEvent = (name) => {
  try {
    logToAnalytics(getAnalytics(), name, {});
  } catch {
    // A name that the service refuses.
  }
};
