/*
 * Checks that `translate` picks its text by the current language and fills the placeholders, and
 * that the two dictionaries match. The language is state shared through `i18n`, so the hook after
 * each test sets it back to French, which the tests that don't choose a language rely on.
 */
import arabic from './ar.json';
import french from './fr.json';
import { i18n, isRTL } from './i18n';
import { type TextKey, translate } from './translate';

afterEach(() => i18n.changeLanguage('fr'));

test('texts follow the language at once', () => {
  expect([isRTL(), translate('login_keycloak_connect')]).toEqual([false, 'Me connecter']);
  i18n.changeLanguage('ar');
  expect([isRTL(), translate('login_keycloak_connect')]).toEqual([true, 'تسجيل الدخول']);
  expect(translate('language_setting_dropdown_french')).toBe('Français');
});

test('a key that neither dictionary has comes back as itself', () => {
  expect(translate('no_such_key' as TextKey)).toBe('no_such_key');
});

test('placeholders take their values literally, in one pass', () => {
  expect(translate('pharmacies_redisign_rbsheet_pharmacies_list_distance_value', 2.5)).toBe(
    '2.5 Km',
  );
  expect(translate('currency')).toBe(' DH');
  expect(translate('currency', null)).toBe(' DH');
  // `$&` and `$'` have a meaning in a replacement string; they survive because `translate` passes
  // a function to `replace`. The inner placeholder stays, since inserted values are not searched
  // again.
  expect(translate('currency', "{{secondText}}$&$'")).toBe("{{secondText}}$&$' DH");
  expect(translate('dossier_missing_docs_confirm_deleting', 'a<b>.pdf')).toContain(
    '<b>a<b>.pdf</b>',
  );
  expect(translate('pec_messing_doc_rbsheet_phone_dialer')).toMatch(/^tel:\d{10}$/);
});

test('what is not Arabic keeps its order within an Arabic text', () => {
  i18n.changeLanguage('ar');
  expect(translate('help_section_success_reference', 'PEC-12')).toMatch(/\u2068PEC-12\u2069$/);
  expect(translate('pec_messing_doc_rbsheet_phone_dialer')).toMatch(/^tel:\d{10}$/);
});

test('both dictionaries hold the same texts with the same placeholders and tags', () => {
  expect(Object.keys(arabic)).toEqual(Object.keys(french));
  // Reduces each mark to its bare name, so `{{- name}}` equals `{{name}}`, and sorts, as word
  // order differs between languages.
  const marks = (text: string) => [
    text
      .match(/\{\{-?\s*\w+\s*\}\}/g)
      ?.map((mark) => mark.replace(/\W/g, ''))
      .sort(),
    text.match(/<\/?\w+>/g)?.sort(),
  ];
  for (const [key, text] of Object.entries(french)) {
    // The key is compared along with the marks so that a failure names it.
    expect([key, ...marks(arabic[key as TextKey])]).toEqual([key, ...marks(text)]);
    expect([key, text.trim() === '']).toEqual([key, false]);
  }
});
