/**
 * Holds the codes from which the type 'fr' | 'ar' is derived.
 */
export const languages = {
  french: 'fr',
  arabic: 'ar',
} as const;

export type LanguageCode = (typeof languages)[keyof typeof languages];
