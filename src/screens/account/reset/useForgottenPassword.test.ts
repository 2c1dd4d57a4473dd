/*
 * Walks the reset hook through a whole run: a first sending of the code, a second one and the new
 * password. The server calls are mocked to succeed and the phone's removal of credentials to fail,
 * which shows that the member still gets his success message.
 */
import { act, renderHook } from '@testing-library/react';
import { fireTag } from '../../../core/analytics/fireTag';
import { useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { BiometricsHelper } from '../../../core/services/BiometricsHelper';
import { useForgottenPassword } from './useForgottenPassword';

jest.mock('../../../core/analytics/fireTag');

const answer = <Data>(data: Data) => ({ status: 200, headers: {}, data });

test('a password is reset even if the phone can’t forget the old one', async () => {
  const sent = answer({ countDown: 0, attempts: 2 });
  jest.spyOn(fetchData, 'resetPasswordRequest').mockResolvedValue(sent);
  jest.spyOn(fetchData, 'finalizePwdReseting').mockResolvedValue(answer(null));
  // The hook does not catch this itself; the false expected below shows that `dropCredentialsOf`
  // turns the failure into a result.
  jest
    .spyOn(BiometricsHelper.getInstance(), 'removeLoginCredentialsForForgotedPassword')
    .mockRejectedValue(new Error());
  // `data` fills in the phone number, so `sendCode` passes the rules without typing.
  const props = { componentId: 'ForgotPassword-1', data: '0600000001' };
  const { result } = renderHook(() => useForgottenPassword(props, useRequests()));
  // One `act` for each call, so that the next reads `result.current` after the render and not the
  // closures of the one before.
  await act(async () => result.current.sendCode());
  await act(async () => result.current.otp.contDown());
  await act(async () => result.current.finalizePwdResetingApi('Nouveau2026'));
  expect(result.current.success).toEqual({ isShown: true, isRemoveLoginCredentials: false });
  // The order counts too: the second tag is that of a repeated sending, reached through
  // `contDown`.
  expect(jest.mocked(fireTag).mock.calls.flat()).toEqual([
    'mdp_oublie_envoyer_tel',
    'mdp_oublie_renvoyer_code',
    'mdp_oublie_nv_mdp',
  ]);
});
