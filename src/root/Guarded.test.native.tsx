import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { StorageKeys } from '../core/storage/StorageKeys';
import { saveItem } from '../core/storage/storage';
import { Layer } from '../ui/layer/Layer';
import { App } from './App';
import { screens } from './screens';

const Broken = (): null => {
  throw new Error('Nobody has thought of this answer');
};

const BrokenLayer = () => (
  <Layer visible>
    <Broken />
  </Layer>
);

const silence = () => {
  for (const kind of ['error', 'warn'] as const) jest.spyOn(console, kind).mockImplementation();
};

const Home = () => <Text>At home</Text>;

const Login = () => <Text>Logged out</Text>;

test.each([
  ['a screen', Broken],
  ['what lies over a screen', BrokenLayer],
])('%s that can’t be drawn gives way to a page that leads home', async (_, SplashScreen) => {
  silence();
  const adherent = { adherentNumber: 1, contractType: 'PDH', adherentState: 'En cours' };
  await saveItem(StorageKeys.userInfo, JSON.stringify({ adherent }));
  Object.assign(screens, { SplashScreen, Home });
  await render(<App />);
  await userEvent.press(await screen.findByText('Accueil'));
  await screen.findByText('At home');
});

test('a first screen that can’t be drawn again either lets its member log out', async () => {
  silence();
  Object.assign(screens, { SplashScreen: Broken, Login });
  await render(<App />);
  await userEvent.press(await screen.findByText('Réessayer plus tard'));
  await userEvent.press(await screen.findByText('Réessayer plus tard'));
  await screen.findByText('Logged out');
});
