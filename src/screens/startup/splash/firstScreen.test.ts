/*
 * Checks which screen a start leads to for given stored records. Each case writes raw text to the
 * storage, runs `openFirstScreen` and compares the navigation calls it caused. The last test makes
 * the secure store fail, to show that unreadable records are kept and not taken for a broken
 * session.
 */
import { navigate } from '../../../core/navigation/navigate';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { removeText, writeText } from '../../../core/storage/storage';
import { secureStore } from '../../../platform/secureStore';
import { openFirstScreen } from './firstScreen';

// Only `navigate` is replaced; the rest of the module, such as `navigationType`, stays real
// because the code under test uses it.
jest.mock('../../../core/navigation/navigate', () => ({
  ...jest.requireActual('../../../core/navigation/navigate'),
  navigate: jest.fn(),
}));

const { refreshToken, finishedIntro, userInfo } = StorageKeys;

/**
 * Three parts joined by dots as in a JWT, with `exp` in the middle one. The outer `JSON.stringify`
 * adds the quotes that the stored token has, since it is read back with `JSON.parse`.
 */
const token = (exp: number) =>
  JSON.stringify(`x.${Buffer.from(JSON.stringify({ exp })).toString('base64url')}.x`);
/**
 * `exp` counts seconds, so the milliseconds of the clock are divided by 1000. `token(1)` below
 * ended one second after the epoch.
 */
const inAnHour = Date.now() / 1000 + 3600;
const member = (adherent: object) => ({
  [refreshToken]: token(inAnHour),
  [userInfo]: JSON.stringify({ adherent }),
});

/**
 * Clears earlier calls first, so the result holds this run's calls alone. The third argument of
 * `navigate` is left out of the comparison.
 */
const opened = async () => {
  jest.mocked(navigate).mockClear();
  await openFirstScreen();
  return jest.mocked(navigate).mock.calls.map(([type, screen, , data]) => [type, screen, data]);
};

// In the cases from the expired session on, `screenFor` gives null and the member is logged out,
// which also ends on `Login`. The broken record gets there because `JSON.parse` throws.
test.each<[string, Record<string, string>, string]>([
  ['a first run', {}, 'Introduction'],
  ['a visitor who has seen the introduction', { [finishedIntro]: '' }, 'Login'],
  ['a health contract', member({ contractType: 'AMC CNSS' }), 'Home'],
  ['a complementary contract', member({ contractType: 'AMC AMO' }), 'amcHome'],
  [
    'a newcomer whose contract has not begun',
    member({ contractType: 'AMC CNOPS', adherentState: 'En attente' }),
    'amcHome',
  ],
  ['an expired session', { ...member({}), [refreshToken]: token(1) }, 'Login'],
  ['a new phone with the backup of an old one', { ...member({}), [refreshToken]: 'null' }, 'Login'],
  ['a login that was never finished', { [refreshToken]: token(inAnHour) }, 'Login'],
  ['a broken token', { ...member({}), [refreshToken]: '"broken"' }, 'Login'],
  ['a broken record', { [userInfo]: '{"adherent":' }, 'Login'],
  ['a record of nobody', { [userInfo]: '{}' }, 'Login'],
])('%s', async (_, records, screen) => {
  // The cases share one storage; a record left by the case before would change the outcome.
  for (const key of [refreshToken, finishedIntro, userInfo]) await removeText(key);
  for (const [key, text] of Object.entries(records)) await writeText(key, text);
  expect(await opened()).toEqual([['setRoot', screen, undefined]]);
});

// First the page is visible: the second read follows at once, fails too, and `Login` opens without
// a logout. Then the page is hidden, and the second read has to wait.
test('a phone that gives nothing out keeps the session', async () => {
  for (const [key, text] of Object.entries(member({}))) await writeText(key, text);
  const read = jest.spyOn(secureStore, 'getItem').mockRejectedValue(new Error('locked'));
  expect(await opened()).toEqual([['setRoot', 'Login', undefined]]);

  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  const opening = opened();
  // Gives the first read time to fail, so that the missing call shows a wait for the front and not
  // just a slow start.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(navigate).not.toHaveBeenCalled();
  // The store must work again before the event is sent, as the event sets off the second read.
  // Reaching `Home` proves that the records outlived the first failure.
  read.mockRestore();
  visibility.mockRestore();
  document.dispatchEvent(new Event('visibilitychange'));
  expect(await opening).toEqual([['setRoot', 'Home', undefined]]);
});
