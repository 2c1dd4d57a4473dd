/*
 * Puts components that throw into the shared `screens`, renders the whole app and presses the
 * buttons of the page that appears instead. The tests cover the way home, the way to the login
 * when the stored record is of no help, and both outcomes of trying a first screen again.
 * `Object.assign` changes the real map and nothing restores it, so each test has to set the
 * screens it relies on.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { StorageKeys } from '../core/storage/StorageKeys';
import { saveItem, valueForKey } from '../core/storage/storage';
import { keyValueStore } from '../platform/keyValueStore';
import { Layer } from '../ui/layer/Layer';
import { App } from './App';
import { screens } from './screens';

const Broken = (): null => {
  throw new Error('Nobody has thought of this answer');
};

/**
 * The same fault, but inside a layer: it has to reach the same page as one in the screen itself.
 */
const BrokenLayer = () => (
  <Layer visible>
    <Broken />
  </Layer>
);

/**
 * Outside the component because each new try mounts it afresh: true makes its first drawing fail,
 * false lets the next one succeed.
 */
let isBroken = true;

/** Can't be drawn any more once it is pressed. */
function Fragile() {
  // The flag is read only on mounting. Afterwards a press sets the fault, and the drawing that
  // follows throws.
  const [hasFault, setFault] = useState(isBroken);
  if (hasFault) throw new Error('Nobody has thought of this answer either');
  return <Text onPress={() => setFault(true)}>Drawn</Text>;
}

// React logs the errors that a boundary catches, and these tests cause them on purpose.
beforeEach(() => {
  for (const kind of ['error', 'warn'] as const) jest.spyOn(console, kind).mockImplementation();
});

const Home = () => <Text>At home</Text>;

const Login = () => <Text>Logged out</Text>;

/**
 * Writes to the storage directly, without a server. The token is stored as JSON, quotes included,
 * and is read back below as plain `token`.
 */
const logIn = async () => {
  const adherent = { adherentNumber: 1, contractType: 'PDH', adherentState: 'En attente' };
  await saveItem(StorageKeys.userInfo, JSON.stringify({ adherent }));
  await saveItem(StorageKeys.refreshToken, '"token"');
};

test.each([
  ['a screen', Broken],
  ['what lies over a screen', BrokenLayer],
])('%s that can’t be drawn gives way to a page that leads home', async (_, SplashScreen) => {
  await logIn();
  Object.assign(screens, { SplashScreen, Home });
  await render(<App />);
  await userEvent.press(await screen.findByText('Accueil'));
  await screen.findByText('At home');
});

// The second column is what must be left of the refresh token: a record that fails to be read
// keeps it, a missing one costs it. It also picks the kind of failure below.
test.each([
  ['can’t be read just now', 'token'],
  ['is missing', null],
])('a record that %s leads to the login', async (problem, token) => {
  await logIn();
  Object.assign(screens, { SplashScreen: Broken, Login });
  await render(<App />);
  const home = await screen.findByText('Accueil');
  // Done only once the error page is there, so that the failure meets the reading that the press
  // causes, not one from the start. Just one reading fails; the check of the token at the end
  // works again.
  if (token) jest.spyOn(keyValueStore, 'getItem').mockRejectedValueOnce(new Error(problem));
  else await saveItem(StorageKeys.userInfo, undefined);
  await userEvent.press(home);
  await screen.findByText('Logged out');
  expect(await valueForKey(StorageKeys.refreshToken)).toBe(token);
});

test('a first screen that can’t be drawn again either lets its member log out', async () => {
  Object.assign(screens, { SplashScreen: Broken, Login });
  await render(<App />);
  // The first press tries the screen again, and it fails at once. The second finds a failure
  // within 2000 ms of that try, so it logs out.
  await userEvent.press(await screen.findByText('Réessayer plus tard'));
  await userEvent.press(await screen.findByText('Réessayer plus tard'));
  await screen.findByText('Logged out');
});

test('a first screen that was there for a while is tried again each time', async () => {
  Object.assign(screens, { SplashScreen: Fragile });
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now');
  await render(<App />);
  for (const hours of [1, 2]) {
    const tryAgain = await screen.findByText('Réessayer plus tard');
    isBroken = false;
    await userEvent.press(tryAgain);
    const drawn = await screen.findByText('Drawn');
    // Moves the clock on before the next fault. The first try happens at about `start` and the
    // fault an hour later, far beyond the 2000 ms, so the next press tries again. At the real time
    // both would lie within that moment, and the press would log out.
    clock.mockReturnValue(start + hours * 3_600_000);
    await userEvent.press(drawn);
  }
});
