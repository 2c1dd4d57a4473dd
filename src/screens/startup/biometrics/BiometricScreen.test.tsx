/*
 * Runs the real screen, hook and BiometricsHelper against the storage module, with only analytics,
 * navigation, the back button and the platform's biometrics mocked. Each test presses the switch,
 * answers the alert by its French label, then checks the toggle and the stored credentials
 * together, so that what is shown and what is saved can't drift apart. The setup before each test
 * leaves a known member with a password and no saved credentials.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { fireTag } from '../../../core/analytics/fireTag';
import { pop } from '../../../core/navigation/navigate';
import { BiometricsHelper } from '../../../core/services/BiometricsHelper';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { readText, saveItem } from '../../../core/storage/storage';
import { biometrics } from '../../../platform/biometrics';
import { LayerHost } from '../../../ui/layer/LayerHost';
import { BiometricScreen } from './BiometricScreen';

jest.mock('../../../core/analytics/fireTag');
jest.mock('../../../core/navigation/navigate');
jest.mock('../../../core/navigation/useBackButton');
jest.mock('../../../platform/biometrics', () => ({
  biometrics: { sensor: async () => 'faceAndTouchId', prompt: jest.fn() },
}));

/**
 * The same instance that the screen's hook gets, so what a test does here is what the screen finds
 * when it mounts.
 */
const helper = BiometricsHelper.getInstance();
const prompt = jest.mocked(biometrics.prompt);

const events = () => jest.mocked(fireTag).mock.calls.map(([event]) => event);
const isSaved = async () => (await readText(StorageKeys.loginCredentials)) !== null;

function open() {
  const { unmount } = render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <LayerHost>
        <BiometricScreen componentId="BiometricScreen-1" />
      </LayerHost>
    </SafeAreaProvider>,
  );
  return unmount;
}

/**
 * The switch is also read while the alert is open, when it may be out of the accessibility tree;
 * `hidden` lets the query find it there too.
 */
const toggle = () => screen.getByRole('switch', { hidden: true });
const isOn = () => toggle().getAttribute('aria-checked') === 'true';
const press = async (text: string) => fireEvent.click(await screen.findByText(text));

beforeEach(async () => {
  prompt.mockResolvedValue(true);
  await saveItem(StorageKeys.clientId, '1001');
  await saveItem(
    StorageKeys.userInfo,
    JSON.stringify({ adherent: { adherentNumber: 1, phone: '0600000001' } }),
  );
  await helper.setUserPassword('Salma2026');
  await helper.removeLoginCredentials();
});

test('turns biometric login on, and off again', async () => {
  const leave = open();
  expect(isOn()).toBe(false);
  fireEvent.click(toggle());
  await press('Activer');
  await screen.findByText('Activation réussie');
  expect([isOn(), await isSaved()]).toEqual([true, true]);
  await press('OK');
  expect(pop).toHaveBeenCalledWith('BiometricScreen-1');
  // Unmounting matters: the hook reads the helper once, at mount, so the second round proves that
  // the choice outlives the screen.
  leave();

  open();
  expect(isOn()).toBe(true);
  fireEvent.click(toggle());
  await press('Désactiver');
  await screen.findByText('Désactivation réussie');
  expect([isOn(), await isSaved()]).toEqual([false, false]);
  await press('OK');
  // Three tags a round: switch, confirm, OK. The closing OK sends the same tag in both directions,
  // hence 'ok_activation' at the end of the deactivation too.
  expect(events()).toEqual([
    'activation_donn_bio',
    'activation_donn_bio_activer',
    'ok_activation',
    'deactiv_donn_bio_desactiver',
    'ok_desactivation',
    'ok_activation',
  ]);
});

test.each([
  ['off', false],
  ['on', true],
])('"Annuler" leaves it %s', async (_, wasOn) => {
  // Has to come before `open()`, as the toggle takes its first position from the helper.
  if (wasOn) await helper.saveLoginCredentials();
  open();
  fireEvent.click(toggle());
  expect(isOn()).toBe(!wasOn);
  await press('Annuler');
  expect([isOn(), await isSaved()]).toEqual([wasOn, wasOn]);
  expect(prompt).not.toHaveBeenCalled();
  expect(events().at(-1)).toBe(
    wasOn ? 'desactivation_donn_bio_annuler' : 'activation_donn_bio_annuler',
  );
});

test.each([
  ['is cancelled', () => prompt.mockResolvedValue(false)],
  ['fails', () => prompt.mockRejectedValue(new Error())],
  ['is passed by a member whose password is unknown', () => saveItem(StorageKeys.clientId, '1002')],
])('stays off when the prompt %s', async (_, spoil) => {
  await spoil();
  open();
  fireEvent.click(toggle());
  await press('Activer');
  // The toggle already stands on when "Activer" is pressed and goes back only once the request has
  // ended, so this has to wait.
  await waitFor(() => expect(isOn()).toBe(false));
  expect(screen.queryByText('Activation réussie')).toBeNull();
  expect(await isSaved()).toBe(false);
});

// Credentials saved under client 1001 are still stored when 1002 opens the screen, yet the toggle
// starts off; activating then leaves the second phone number in the store.
test("another member's credentials don't count, and are replaced", async () => {
  await helper.saveLoginCredentials();
  await saveItem(StorageKeys.clientId, '1002');
  await saveItem(
    StorageKeys.userInfo,
    JSON.stringify({ adherent: { adherentNumber: 1, phone: '0600000002' } }),
  );
  await helper.setUserPassword('Karim2026');
  await helper.activateBiometryConfiguration();
  open();
  expect(isOn()).toBe(false);
  fireEvent.click(toggle());
  await press('Activer');
  await screen.findByText('Activation réussie');
  expect(await readText(StorageKeys.loginCredentials)).toContain('0600000002');
});
