/*
 * Checks what a change of login or password leaves on the phone, and what the pop-ups do when
 * biometric login can't be turned on again. The first two tests drive the hooks with mocked server
 * answers and then read the storage; the last renders AfterChange by itself. `turnBiometryOn` has
 * to run before a change, as the hooks drop the credentials once the servers have accepted it.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { fireTag } from '../../../../core/analytics/fireTag';
import { useRequests } from '../../../../core/requests/useRequests';
import { fetchData } from '../../../../core/server/fetchData';
import { BiometricsHelper } from '../../../../core/services/BiometricsHelper';
import { AppManager } from '../../../../core/session/AppManager';
import { storedMember } from '../../../../core/session/memberRecord';
import { StorageKeys } from '../../../../core/storage/StorageKeys';
import { readText, saveItem } from '../../../../core/storage/storage';
import { LayerHost } from '../../../../ui/layer/LayerHost';
import { useChangeUserIds } from '../../identifier/useChangeUserIds';
import { useChangePassword } from '../../password/useChangePassword';
import { AfterChange } from './AfterChange';
import { passwordChange } from './passwordChange';

jest.mock('../../../../core/analytics/fireTag');
// A sensor is there and the prompt passes, so in the last test only the missing password stands in
// the way.
jest.mock('../../../../platform/biometrics', () => ({
  biometrics: { sensor: async () => 'faceAndTouchId', prompt: async () => true },
}));

const phone = '0600000001';
const newPhone = '0611111111';

/**
 * The password is set before the credentials are saved, as they can't be without it. The stored
 * member gets the old number, so that a test can tell whether a change has replaced it.
 */
async function turnBiometryOn() {
  await saveItem(StorageKeys.username, phone);
  await saveItem(StorageKeys.clientId, '1001');
  await saveItem(StorageKeys.userInfo, JSON.stringify({ adherent: { adherentNumber: 1, phone } }));
  const biometrics = BiometricsHelper.getInstance();
  await biometrics.setUserPassword('Salma2026');
  await biometrics.saveLoginCredentials();
}

/**
 * Lets each operation named succeed with the same answer, without a request to a server.
 */
const accept = (...operations: (keyof typeof fetchData)[]) => {
  const answer = { status: 200, headers: {}, data: { countDown: 0, attempts: 2 } };
  for (const operation of operations) jest.spyOn(fetchData, operation).mockResolvedValue(answer);
};

async function changePassword() {
  accept('passwordChangeRequest');
  const { result } = renderHook(() => useChangePassword(useRequests()));
  await act(async () => result.current.passwordChangeRequestApi('Nouveau2026'));
  return result;
}

async function changeLogin() {
  accept('changeUserIds', 'changeIdsOTP', 'changeIdsFinalize');
  // The hook takes the present login from the access token. Like a JWT, it has three parts between
  // dots, and the middle one is JSON in base64; each x just fills the place of another part. It is
  // stored as a JSON string, hence the second stringify.
  const token = btoa(JSON.stringify({ preferred_username: phone }));
  await saveItem(StorageKeys.accessToken, JSON.stringify(`x.${token}.x`));
  const { result } = renderHook(() => useChangeUserIds('ChangeUserIds-1', useRequests()));
  // The new number is checked against this one, so the reading has to be over first.
  await waitFor(() => expect(result.current.form.currentId).toBe(phone));
  // One act for each step, so that the next reads `result.current` from a new render: `sendCode`
  // works on the form of the render it came from.
  await act(async () => result.current.onChange(newPhone));
  await act(async () => result.current.sendCode());
  // Typing the code is enough to have it checked and the change finalized; no button follows.
  await act(async () => result.current.otp.onChangeOtpVerificationInput('123456'));
  return result;
}

test.each([
  ['login', changeLogin, newPhone, null],
  ['password', changePassword, phone, phone],
])('a new %s leaves nothing that would be refused, whatever the answer', async (...row) => {
  // `login` is the number expected in the stored member, `remembered` the username left for the
  // login screen. A new login leaves null there because biometric login was on, which makes the
  // hook call `keepLogin` instead of `changeLogin`.
  const [, change, login, remembered] = row;
  await turnBiometryOn();
  const result = await change();
  await waitFor(() => expect(result.current.changed).toEqual({ hadBiometry: true }));
  expect(await readText(StorageKeys.loginCredentials)).toBeNull();
  expect(await readText(StorageKeys.username)).toBe(remembered);
  expect(await storedMember()).toMatchObject({ adherent: { phone: login } });
});

test('a new password leaves none for a sensor that is out of use, either', async () => {
  await turnBiometryOn();
  // Set on the instance that the app's code shares. `hadBiometry` then comes out false, yet the
  // credentials must go all the same.
  BiometricsHelper.getInstance().configuredBiometric = false;
  const result = await changePassword();
  await waitFor(() => expect(result.current.changed).toEqual({ hadBiometry: false }));
  expect(await readText(StorageKeys.loginCredentials)).toBeNull();
});

test('biometric login that can’t be turned on again keeps nobody', async () => {
  const logOut = jest.spyOn(AppManager, 'logOut').mockResolvedValue();
  // The question opens because of the `hadBiometry` prop, whatever the phone has stored.
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <LayerHost>
        <AfterChange {...passwordChange} hadBiometry />
      </LayerHost>
    </SafeAreaProvider>,
  );
  await saveItem(StorageKeys.encodedPassword, undefined);
  const reactivate = await screen.findByText('Réactiver la biométrie');
  fireEvent.click(reactivate);
  // A second press while the first is still being dealt with must change nothing: one event is
  // expected below, not two.
  fireEvent.click(reactivate);
  await waitFor(() => expect(logOut).toHaveBeenCalledWith(true));
  expect(screen.queryByText('Activation réussie')).toBeNull();
  const counted = jest.mocked(fireTag).mock.calls.filter(([tag]) => tag === 'reactiver_mdp_la_bio');
  expect(counted).toHaveLength(1);
});
