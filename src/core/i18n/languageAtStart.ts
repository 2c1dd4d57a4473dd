import { device } from '../../platform/device';
import { StorageKeys } from '../storage/StorageKeys';
import { readText } from '../storage/storage';
import { i18n } from './i18n';
import { type LanguageCode, languages } from './languages';

/** The phone's language when the app speaks it; spoken Arabic has codes of its own, such as "ary". */
export const phoneLanguage = (): LanguageCode =>
  /^ar/.test(device.locale) ? languages.arabic : languages.french;

/** Takes up the language that the member chose, else the phone's. */
export async function applyLanguageAtStart(): Promise<void> {
  const chosen = await readText(StorageKeys.language).catch(() => null);
  const wanted = chosen ?? phoneLanguage();
  i18n.changeLanguage(wanted === languages.arabic ? languages.arabic : languages.french);
}
