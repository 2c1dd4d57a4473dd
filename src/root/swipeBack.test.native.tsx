import { StackActions } from '@react-navigation/native';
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

test('a swipe on an iPhone takes one step back at a time, as the arrow does', async () => {
  await render(<App />);
  await waitFor(() => expect(currentScreen()?.name).not.toBe(ScreenNames.splashScreen));
  const first = currentScreen();
  await act(() => navigate(navigationType.push, ScreenNames.faqScreen, first?.key, 'anonymous'));
  await fireEvent.press(await screen.findByText('Compte et connexion'));
  await screen.findByText('Comment créer mon compte ?');

  await swipe();
  expect(screen.queryByText('Comment créer mon compte ?')).toBeNull();
  await screen.findByText('Compte et connexion');
  await swipe();
  expect(currentScreen()).toEqual(first);
  await waitFor(() => expect(screen.queryByText('Compte et connexion')).toBeNull());
}, 90_000);
