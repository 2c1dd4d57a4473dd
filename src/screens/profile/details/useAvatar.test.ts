/*
 * Checks that a change of avatar is carried through after the hook that began it has unmounted.
 * The answer to the upload is held back, the profile hook is unmounted, and only then is the
 * answer let go. A listener registered with `useChanges` must then be called once, and the
 * remembered card must hold the new picture.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { hold, logIn } from '../../../../tools/jest/standIn';
import { useChanges } from '../../../core/requests/changes';
import { useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { saveItem } from '../../../core/storage/storage';
import { pickAvatar } from '../../../platform/pickers';
import { rememberedMember } from '../../../shared/login/rememberedMember';
import { useAvatar } from './useAvatar';

jest.mock('../../../platform/pickers');

test('a picture reaches home and login also when the member leaves while it travels', async () => {
  await logIn('0600000001');
  const { data } = await fetchData.getUserInfo();
  await rememberedMember.keepCard(data);
  await saveItem(StorageKeys.username, data.adherent.phone);
  jest.mocked(pickAvatar).mockResolvedValue({ uri: 'data:image/jpeg;base64,/9j/', base64: '/9j/' });
  const arrive = hold({ path: 'zazidoriv/avatar' });

  const home = jest.fn();
  renderHook(() => useChanges(home));
  const profile = renderHook(() => useAvatar(null, {}, useRequests()));
  await act(async () => profile.result.current.pickImgHandler('camera'));
  profile.unmount();
  // Still no call here, since the change is announced only after the held upload is answered.
  expect(home).not.toHaveBeenCalled();
  arrive();
  await waitFor(() => expect(home).toHaveBeenCalledTimes(1));
  expect((await rememberedMember.read())?.avatar).toBe('/9j/');
});
