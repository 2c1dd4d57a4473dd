import { i18n } from '../../../core/i18n/i18n';
import type { LanguageCode } from '../../../core/i18n/languages';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { writeText } from '../../../core/storage/storage';

/** The language of the app from here on, and at its next start. Fails if that can't be stored. */
export async function applyLanguage(code: LanguageCode): Promise<void> {
  i18n.changeLanguage(code);
  await writeText(StorageKeys.language, code);
}
