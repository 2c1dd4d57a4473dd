import { device } from '../../platform/device';
import { StorageKeys } from '../storage/StorageKeys';
import { readText } from '../storage/storage';
import { i18n } from './i18n';
import { languages } from './languages';

/** Takes up the language that the member chose, else the phone's when the app speaks it. */
export async function applyLanguageAtStart(): Promise<void> {
  const chosen = await readText(StorageKeys.language).catch(() => null);
  const wanted = chosen ?? device.locale.split(/[-_]/)[0];
  i18n.changeLanguage(wanted === languages.arabic ? languages.arabic : languages.french);
}
