import { addressOf } from './addressOf';
import type { OpenAppSettings, OpenUrl } from './types';

const mapAddress = 'https://www.openstreetmap.org/search?query=';

export const openUrl: OpenUrl = async (link) => {
  const address = addressOf(link, mapAddress);
  if (!address) return false;
  // Another program takes anything but a page, and would leave an empty tab behind.
  const opened = window.open(address, /^http/i.test(address) ? '_blank' : '_self');
  // The page must not steer the one that it came from.
  if (opened) opened.opener = null;
  return opened !== null;
};

export const openAppSettings: OpenAppSettings = async () => undefined;
