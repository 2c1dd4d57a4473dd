import { type LanguageCode, languages } from './languages';

let language: LanguageCode = languages.french;
const listeners = new Set<() => void>();

/** The current language of the process. Everything drawn or sent after a change follows it. */
export const i18n = {
  get language(): LanguageCode {
    return language;
  },

  changeLanguage(code: LanguageCode): void {
    language = code;
    for (const listener of listeners) listener();
  },

  /** Calls back after every change, until the returned function is called. */
  onChange(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

export const isRTL = () => i18n.language === languages.arabic;
