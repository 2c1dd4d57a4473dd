/*
 * Checks that firebaseRemoteConfig reads each setting under the publisher's own key, with the
 * platform's fetch mocked. Names and keys can differ: iosUpdateRequired comes from
 * ios_force_update_required. A key that did not come gives undefined.
 */
import { fetchRemoteValues } from '../../platform/remoteConfig';
import { firebaseRemoteConfig } from './remoteConfig';

jest.mock('../../platform/remoteConfig');

test('gives each setting its own value, and none to what the publisher has not set', async () => {
  jest.mocked(fetchRemoteValues).mockResolvedValue({
    ios_force_update_required: 'true',
    android_update_required: 'false',
    show_offline_pec: 'false',
    of_another_app: 'true',
  });
  const { iosUpdateRequired, androidUpdateRequired, showOfflinePec, showBloodCenters } =
    await firebaseRemoteConfig();
  expect([iosUpdateRequired, androidUpdateRequired, showOfflinePec, showBloodCenters]).toEqual([
    'true',
    'false',
    'false',
    undefined,
  ]);
});
