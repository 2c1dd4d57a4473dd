/*
 * Takes a new member through the whole app on a phone: past the introduction, through the login,
 * past the offer of biometrics to the home, and then to the screen that turns biometrics on.
 * Presses and pasted text lead the way, but for one jump by `navigate`. Console messages are
 * collected meanwhile, and one that `harmless` doesn't cover fails the test at the end.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { demoMembers, demoPassword } from '../../stand-in/members';
import { navigate, navigationRef, navigationType } from '../core/navigation/navigate';
import { ScreenNames } from '../core/navigation/ScreenNames';
import { App } from './App';

// Journeys in the browser see to hurried fingers.
jest.mock('../ui/layer/Settling', () => ({ Settling: () => null }));

/** Android's buttons miss their native views here, and a slide may end while no test waits for it. */
const harmless =
  /^(Touchable: Unable to find HostComponent instance|An update to %s inside a test)/;

/**
 * A function, as the route differs at each step: the push below needs the key of the screen that
 * is on top by then.
 */
const currentScreen = () => navigationRef.getCurrentRoute();

test('a phone takes a new member from the introduction to biometric login', async () => {
  const complaints: unknown[] = [];
  for (const kind of ['error', 'warn'] as const) {
    // Only the first argument is kept. React logs a format with its values after it, which is why
    // `harmless` looks for a literal "%s" in place of a component's name.
    jest.spyOn(console, kind).mockImplementation((...what) => void complaints.push(what[0]));
  }
  const user = userEvent.setup();
  await render(<App />);

  await user.press(await screen.findByText('Passer l’intro'));
  await user.press(await screen.findByText('Accéder à mon espace'));
  await user.paste(await screen.findByLabelText('Numéro de téléphone'), demoMembers[0]!.login);
  await user.paste(screen.getByLabelText('Mot de passe'), demoPassword);
  await user.press(screen.getByText('Me connecter'));
  // The offer of biometric login comes over the home.
  await user.press(await screen.findByText('Fermer'));
  await screen.findByText('Accueil');
  expect(currentScreen()?.name).toBe(ScreenNames.home);

  // This changes the navigation outside of any simulated press, so `act` is needed to have the new
  // screen drawn before the test goes on.
  await act(() => navigate(navigationType.push, ScreenNames.biometricScreen, currentScreen()?.key));
  await user.press(await screen.findByRole('switch'));
  await user.press(await screen.findByText('Activer'));
  await screen.findByText('Activation réussie');

  // What was logged may be an Error and not a text, hence `String`. Comparing with an empty list
  // makes a failure print the complaints themselves.
  expect(complaints.filter((what) => !harmless.test(String(what)))).toEqual([]);
}, 90_000);
