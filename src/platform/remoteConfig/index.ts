/*
 * Fetches the remote configuration, activates it and returns each value as text.
 */
import { fetchAndActivate, getAll, getRemoteConfig } from '@react-native-firebase/remote-config';
import type { FetchRemoteValues } from './types';

export const fetchRemoteValues: FetchRemoteValues = async () => {
  const config = getRemoteConfig();
  // With 0, no earlier fetch is recent enough to be used again.
  config.settings = { ...config.settings, minimumFetchIntervalMillis: 0 };
  await fetchAndActivate(config);
  return Object.fromEntries(
    Object.entries(getAll(config)).map(([key, value]) => [key, value.asString()]),
  );
};
