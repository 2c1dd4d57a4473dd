/*
 * Renders the pop-ups that follow a new login or a new password, with biometric login already on,
 * and makes the saving of new credentials fail. The setup stores credentials through
 * BiometricsHelper; the stored password is then taken away, so that a yes passes the mocked prompt
 * but has nothing to save. Both rows must end in a logout with no credentials left. They differ in
 * the username that is still remembered and in the event that is counted.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { fireTag } from '../../../core/analytics/fireTag';
import { BiometricsHelper } from '../../../core/services/BiometricsHelper';
import { AppManager } from '../../../core/session/AppManager';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { readText, saveItem } from '../../../core/storage/storage';
import { LayerHost } from '../../../ui/layer/LayerHost';
import { AfterChange } from './AfterChange';
import { loginChange } from './loginChange';
import { passwordChange } from './passwordChange';

jest.mock('../../../core/analytics/fireTag');
jest.mock('../../../platform/biometrics', () => ({
  biometrics: { sensor: async () => 'faceAndTouchId', prompt: async () => true },
}));

const phone = '0600000001';

test.each([
  ['login', loginChange('0611111111'), null, 'reactiver_id_change_la_bio'],
  ['password', passwordChange, phone, 'reactiver_mdp_la_bio'],
])('a new %s that can’t be saved for biometric login turns it off', async (...row) => {
  const [, change, remembered, event] = row;
  const logOut = jest.spyOn(AppManager, 'logOut').mockResolvedValue();
  await saveItem(StorageKeys.username, phone);
  await saveItem(StorageKeys.clientId, '1001');
  await saveItem(StorageKeys.userInfo, JSON.stringify({ adherent: { adherentNumber: 1, phone } }));
  const biometrics = BiometricsHelper.getInstance();
  await biometrics.setUserPassword('Salma2026');
  await biometrics.saveLoginCredentials();
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <LayerHost>
        <AfterChange {...change} />
      </LayerHost>
    </SafeAreaProvider>,
  );

  // Has to come after saveLoginCredentials above, which needed the password to turn biometric
  // login on.
  await saveItem(StorageKeys.encodedPassword, undefined);
  fireEvent.click(await screen.findByText('Réactiver la biométrie'));
  await waitFor(() => expect(logOut).toHaveBeenCalledWith(true));
  expect(screen.queryByText('Activation réussie')).toBeNull();
  expect(await readText(StorageKeys.loginCredentials)).toBeNull();
  // Null after a new login, as the old number no longer lets him in; still 0600000001 after a new
  // password.
  expect(await readText(StorageKeys.username)).toBe(remembered);
  expect(jest.mocked(fireTag).mock.lastCall).toEqual([event]);
});
