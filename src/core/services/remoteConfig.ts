import { fetchRemoteValues } from '../../platform/remoteConfig';

const RemoteConfigKeys = {
  androidMaintenance: 'android_maintenance',
  androidCurrentVersion: 'android_current_version',
  androidUpdateRequired: 'android_update_required',
  forceUpdatePlayStoreUrl: 'force_update_play_store_url',
  iosMaintenance: 'ios_maintenance',
  iosCurrentVersion: 'ios_current_version',
  iosUpdateRequired: 'ios_force_update_required',
  forceUpdateAppStoreUrl: 'force_update_app_store_url',
  iosShowUpdateAlert: 'ios_show_update_alert',
  androidShowUpdateAlert: 'android_show_update_alert',
  showOfflinePec: 'show_offline_pec',
  showBloodCenters: 'show_blood_centers',
} as const;

/** Texts: a flag is set when it reads "true". What the publisher has not set is missing. */
export type RemoteConfigValues = { [Name in keyof typeof RemoteConfigKeys]?: string };

/** What the publisher has set for every installed app, as it stands now. */
export async function firebaseRemoteConfig(): Promise<RemoteConfigValues> {
  const values = await fetchRemoteValues();
  return Object.fromEntries(
    Object.entries(RemoteConfigKeys).map(([name, key]) => [name, values[key]]),
  );
}
