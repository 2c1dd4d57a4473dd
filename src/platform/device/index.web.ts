/*
 * Describes the browser in the terms of a phone, with the page's host in place of the package.
 */
import Constants from 'expo-constants';
import type { Device } from './types';

const idKey = 'deviceId';

export const device: Device = {
  system: /iPhone|iPad|iPod/.test(navigator.userAgent) ? 'ios' : 'android',
  brand: 'Browser',
  model: navigator.platform,
  systemVersion: navigator.userAgent,
  bundleId: location.host,
  appVersion: Constants.expoConfig?.version ?? '',
  locale: navigator.language,
  async uniqueId() {
    // The first call makes an id and stores it; later ones find it, until the site's storage is
    // cleared.
    const id = localStorage.getItem(idKey) ?? crypto.randomUUID();
    localStorage.setItem(idKey, id);
    return id;
  },
};
