/*
 * Feeds failures of many kinds to the helper and compares the alerts that come out, then checks
 * the file size test and the language of the texts.
 */
import { i18n } from '../i18n/i18n';
import { ApiError } from '../server/http';
import { type ErrorApiResponse, errorApiHelper, saysTooLarge } from './errorApiHelper';

/**
 * Returns the alert handed to the screen, and fails unless it was handed over exactly once.
 */
function alertFor(error: unknown): ErrorApiResponse {
  const show = jest.fn();
  errorApiHelper(error, show);
  expect(show).toHaveBeenCalledTimes(1);
  return show.mock.calls[0][0];
}

const answered = (status: number, data: unknown) =>
  new ApiError('Request failed', { response: { status, data, headers: {} } });

test('the first rule that fits decides how a failure is shown', () => {
  const expired = { error_description: 'Token is not active' };
  // Split at "||", the third piece is dropped; split at "-", the code gives "I3" as the drawing.
  const server = { message: 'Titre||Texte||reste', code: 'ZD-I3-x' };
  // Some cases fit two rules, to pin their order: a 500 wins over an expired session, and a 404
  // over the server's own words.
  const cases: [unknown, Partial<ErrorApiResponse>][] = [
    [new ApiError('Network Error'), { alertType: 'bottomAlert', code: 'A6000' }],
    [answered(500, expired), { alertType: 'screenAlert', code: 'A8000', title: null }],
    [answered(400, expired), { alertType: 'popupAlert', title: 'Session expirée' }],
    [answered(404, server), { alertType: 'screenAlert', code: 'A7000' }],
    [new ApiError('slow', { code: 'ECONNABORTED' }), { alertType: 'bottomAlert', code: 'A5000' }],
    [answered(400, server), { title: 'Titre', message: 'Texte', code: 'ZD-I3-x', icon: 'I3' }],
    [answered(400, { message: 'Texte', code: 'ZD' }), { title: '', message: 'Texte', code: 'ZD' }],
    [answered(400, { message: 'Texte' }), { title: 'Une erreur est survenue', code: null }],
    [answered(400, { apierror: { message: 'Détail' }, code: 'X' }), { message: 'Détail' }],
    [answered(401, null), { title: 'Une erreur est survenue' }],
    [new TypeError('x is undefined'), { title: 'Une erreur est survenue' }],
    [undefined, { title: 'Une erreur est survenue' }],
  ];
  for (const [error, expected] of cases) {
    // Only the fields named in a case are compared.
    expect(alertFor(error)).toMatchObject({ showAlert: true, ...expected });
  }
});

test('only an answer in words says that a file is too large', () => {
  const words = { message: 'Trop lourd||30 Mo au plus', code: 'ZD' };
  // The page "<html>" has no message or code, so its alert falls to the general one with a null
  // code, and 413 alone is not enough.
  const errors = [answered(413, words), answered(413, '<html>'), answered(400, words), undefined];
  expect(errors.map(saysTooLarge)).toEqual([true, false, false, false]);
});

test('its texts are in the current language', () => {
  i18n.changeLanguage('ar');
  expect(alertFor(new ApiError('Network Error')).title).not.toContain('Délai');
  // The language is shared by the whole module, so it is put back for whatever runs later.
  i18n.changeLanguage('fr');
});
