import arabic from './ar.json';
import french from './fr.json';
import { i18n } from './i18n';
import { type LanguageCode, languages } from './languages';
import { publisher } from './publisher';

export type TextKey = keyof typeof french;

const dictionaries: Record<LanguageCode, Partial<Record<string, string>>> = {
  [languages.french]: french,
  [languages.arabic]: arabic,
};

type Value = string | number | null;

/** `{{name}}`, also written `{{ name }}` or `{{- name}}`. */
const placeholder = /\{\{-?\s*(\w+)\s*\}\}/g;

const arabicLetter = /[\u0600-\u06FF]/;

/**
 * Puts a value into its text. In an Arabic one it is set apart, or the pieces of a name, of a date
 * or of "PEC-12" would change places.
 */
const insert = (value: Value | undefined, text: string) => {
  const shown = String(value ?? '');
  return arabicLetter.test(text) && /\D/.test(shown) ? `\u2068${shown}\u2069` : shown;
};

/**
 * The text of a key in the current language, else in French, else the key itself. The further
 * arguments fill the placeholders of their names; a value that is not given leaves its place empty.
 */
export function translate(
  key: TextKey,
  secondText?: Value,
  thirdText?: Value,
  fourthText?: Value,
  fifthText?: Value,
): string {
  const text = dictionaries[i18n.language][key] ?? dictionaries[languages.french][key] ?? key;
  const values: Partial<Record<string, Value>> = {
    ...publisher,
    secondText,
    thirdText,
    fourthText,
    fifthText,
  };
  return text.replace(placeholder, (_, name: string) => insert(values[name], text));
}
