/*
 * Puts maintenance data straight into the helper, renders a gate around a child that notes its own
 * renders, and checks when the child comes through and where leaving leads. Navigation and the
 * back button are mocked, so the handler that the gate registers is taken from the mock and called
 * by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { pop } from '../../core/navigation/navigate';
import { useBackButton } from '../../core/navigation/useBackButton';
import { MaintenanceHelper } from '../../core/services/MaintenanceHelper';
import { ModuleGate } from './ModuleGate';

jest.mock('../../core/navigation/navigate');
jest.mock('../../core/navigation/useBackButton');

const load = jest.fn();

function Content() {
  load();
  return 'Mes dossiers';
}

type Module = Parameters<typeof ModuleGate>[0]['module'];

const page = (module: Module, onLeave?: () => void) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <ModuleGate module={module} componentId="Home-1" onLeave={onLeave}>
      <Content />
    </ModuleGate>
  </SafeAreaProvider>
);

const close = (moduleName: Module, endTimer: string | null) => {
  MaintenanceHelper.getInstance().maintenanceData = [
    { id: 1, attributes: { moduleName, maintenanceMode: true, endTimer, countDown: true } },
  ];
};

// Runs after a failed test too, so a fake clock doesn't reach the next one.
afterEach(() => jest.useRealTimers());

test('what is under maintenance does not start before its end', () => {
  jest.useFakeTimers();
  close('FAQ', new Date(Date.now() + 5000).toISOString());
  render(page('FAQ'));
  screen.getByRole('heading');
  expect(load).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(6000));
  screen.getByText('Mes dossiers');
});

test('a screen closes, a tab leads back to the others; the phone does the same', () => {
  close('Mes remboursements', null);
  const { rerender } = render(page('Mes remboursements'));
  fireEvent.click(screen.getByText('OK'));
  // The last call holds the handler of the latest render.
  jest.mocked(useBackButton).mock.lastCall?.[0]();
  expect(jest.mocked(pop).mock.calls).toEqual([['Home-1'], ['Home-1']]);

  const onLeave = jest.fn();
  rerender(page('Mes remboursements', onLeave));
  fireEvent.click(screen.getByText('OK'));
  jest.mocked(useBackButton).mock.lastCall?.[0]();
  expect(onLeave).toHaveBeenCalledTimes(2);
  // Still the two calls from before: `onLeave` replaces the closing of the screen.
  expect(pop).toHaveBeenCalledTimes(2);

  // Another module means another key: the gate mounts anew and reads the maintenance again, where
  // a kept state would leave it closed.
  rerender(page('Mes demandes d’accord', onLeave));
  screen.getByText('Mes dossiers');
});
