import { CommonActions, StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { navigate, navigationRef, navigationType } from '../core/navigation/navigate';
import { ScreenNames } from '../core/navigation/ScreenNames';
import { App } from './App';
import { swipeListeners } from './swipeBack';

// Journeys in the browser see to hurried fingers.
jest.mock('../ui/layer/Settling', () => ({ Settling: () => null }));

const currentScreen = () => navigationRef.getCurrentRoute();

/** What the stack does once a finger has moved the screen on top away: it asks twice if that stays. */
async function swipe(): Promise<void> {
  const source = currentScreen()?.key;
  swipeListeners.gestureStart();
  for (let asked = 0; asked < 2 && currentScreen()?.key === source; asked += 1) {
    await act(() =>
      navigationRef.dispatch(({ key }) => ({ ...StackActions.pop(), source, target: key })),
    );
  }
}

/** Takes one step within a screen that closes itself. Gives the screen below it. */
async function openTheme() {
  await render(<App />);
  await waitFor(() => expect(currentScreen()?.name).not.toBe(ScreenNames.splashScreen));
  const below = currentScreen();
  await act(() => navigate(navigationType.push, ScreenNames.faqScreen, below?.key, 'anonymous'));
  await fireEvent.press(await screen.findByText('Compte et connexion'));
  await screen.findByText('Comment créer mon compte ?');
  return below;
}

test('a swipe on an iPhone takes one step back at a time, as the arrow does', async () => {
  const below = await openTheme();
  await swipe();
  expect(screen.queryByText('Comment créer mon compte ?')).toBeNull();
  await screen.findByText('Compte et connexion');
  await swipe();
  expect(currentScreen()).toEqual(below);
  await waitFor(() => expect(screen.queryByText('Compte et connexion')).toBeNull());
}, 90_000);

test('what closes a screen without a finger takes no step within it', async () => {
  const below = await openTheme();
  const source = currentScreen()?.key;
  await act(() => navigationRef.dispatch({ ...CommonActions.goBack(), source }));
  expect(currentScreen()).toEqual(below);
}, 90_000);
