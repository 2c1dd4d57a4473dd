/*
 * Runs the real `useDashboard` hook against a mocked member request, to check that a reload and a
 * notice of change at the same moment lead to one request and not two.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { tellOfChange } from '../../../../core/requests/changes';
import { fetchData } from '../../../../core/server/fetchData';
import type { UserInfo } from '../../../../core/server/records/member';
import { useDashboard } from './useDashboard';

test('the servers are asked once for a member who comes back with a new request', async () => {
  const home = { status: 200, headers: {}, data: { adherent: { name: 'Ali' } } as UserInfo };
  const ask = jest.spyOn(fetchData, 'getUserInfo').mockResolvedValue(home);
  const options = { part: 'pdhDashboard', sosCardKey: 'updateInfoSos' } as const;
  const { result } = renderHook(() => useDashboard('Home-1', options));
  await waitFor(() => expect(result.current.userInfo).toEqual({ name: 'Ali' }));
  // Forgets the request of the first load, so that only those after the reload count.
  ask.mockClear();

  act(() => {
    result.current.reload();
    tellOfChange();
  });
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  // Lets promises that are still open settle, so that a late second request would be counted too.
  await act(async () => undefined);
  expect(ask).toHaveBeenCalledTimes(1);
});
