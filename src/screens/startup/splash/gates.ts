import type { AppMaintenanceEntry } from '../../../core/server/records/content';
import { isAhead, maintenanceEnd } from '../../../core/services/maintenanceEnd';
import type { RemoteConfigValues } from '../../../core/services/remoteConfig';
import type { Device } from '../../../platform/device/types';

/** What may keep a member on the first screen. */
export type Gates = {
  /** The publisher's content server says that the whole app is under maintenance. */
  maintenanceMode: boolean;
  /** Its end in seconds since the epoch; null when none is known. */
  endTimer: number | null;
  countDown: boolean;
  /** The remote configuration says the same. */
  showMaintenaceAlert: boolean;
  /** There is another version; without `updateRequired` the member may go on with this one. */
  showUpdateAlert: boolean;
  updateRequired: boolean;
  storeUrl: string;
};

export const openGates: Gates = {
  maintenanceMode: false,
  endTimer: null,
  countDown: false,
  showMaintenaceAlert: false,
  showUpdateAlert: false,
  updateRequired: false,
  storeUrl: '',
};

/** The name that the content server knows this app by. */
const appName = 'ZaziDoriv';

/** The content server's gate; null when it lets everybody pass. */
export function maintenanceGate(entries: AppMaintenanceEntry[]): Partial<Gates> | null {
  const found = entries.find(({ attributes }) => attributes.appName === appName)?.attributes;
  if (!found?.maintenanceGlobale) return null;
  const endTimer = maintenanceEnd(found.endTimer);
  if (!isAhead(endTimer)) return null;
  return { maintenanceMode: true, endTimer, countDown: Boolean(found.countDown) };
}

const settings = {
  android: {
    maintenance: 'androidMaintenance',
    currentVersion: 'androidCurrentVersion',
    showUpdate: 'androidShowUpdateAlert',
    updateRequired: 'androidUpdateRequired',
    storeUrl: 'forceUpdatePlayStoreUrl',
  },
  ios: {
    maintenance: 'iosMaintenance',
    currentVersion: 'iosCurrentVersion',
    showUpdate: 'iosShowUpdateAlert',
    updateRequired: 'iosUpdateRequired',
    storeUrl: 'forceUpdateAppStoreUrl',
  },
} as const satisfies Record<Device['system'], Record<string, keyof RemoteConfigValues>>;

/** The remote configuration's gate; null when it lets everybody pass. */
export function remoteGate(
  values: RemoteConfigValues,
  { system, appVersion }: Pick<Device, 'system' | 'appVersion'>,
): Partial<Gates> | null {
  const keys = settings[system];
  const isSet = (flag: keyof typeof keys) => values[keys[flag]] === 'true';
  if (isSet('maintenance')) return { showMaintenaceAlert: true };
  // An older version is on offer when the publisher has taken a newer one back.
  if (values[keys.currentVersion] === appVersion || !isSet('showUpdate')) return null;
  return {
    showUpdateAlert: true,
    updateRequired: isSet('updateRequired'),
    storeUrl: values[keys.storeUrl] ?? '',
  };
}
