/*
 * Drives the correction hook through one whole round with the real request hooks: load, edit,
 * leave, save from the pop-up, edit again. The server call and the analytics are mocked. `reload`
 * is a bare mock too, so the test calls `start` itself wherever a page would after a load.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { useChange } from '../../../../core/requests/useChange';
import { useRequests } from '../../../../core/requests/useRequests';
import { fetchData } from '../../../../core/server/fetchData';
import type { AmcFileDetail } from '../../../../core/server/records/complementaryClaims';
import { useAmcEdit } from './useAmcEdit';

jest.mock('../../../../core/analytics/fireTag');

const detail = {
  amcEdit: true,
  sicknessFile: { consultationDate: '03/02/2026', costs: 350, documents: [{ id: 1 }] },
} as AmcFileDetail;

test('a save on the way out is counted twice and sent once; the next pencil loads the claim', async () => {
  const updateAmc = jest.spyOn(fetchData, 'updateAmc').mockResolvedValue({} as never);
  const page = { reload: jest.fn(), showDocuments: jest.fn() };
  const refresh = jest.fn();
  const { result } = renderHook(() =>
    useAmcEdit({
      file: detail.sicknessFile,
      requests: useRequests(),
      changing: useChange(refresh),
      ...page,
    }),
  );
  act(() => result.current.start(detail));
  act(() => result.current.onEditTap());
  act(() => result.current.onChange('engagedFees', '400'));
  act(() => result.current.onLeaveTap());
  expect(result.current.popUp).toEqual({ kind: 'leaving' });
  // Two tags come of this one call: `saveAndLeave` fires its own, then `updateAmc` fires the
  // confirmation as the request runs.
  act(() => result.current.saveAndLeave());
  expect(result.current.popUp).toBe(null);
  await waitFor(() => expect(refresh).toHaveBeenCalledTimes(1));
  expect(updateAmc).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(result.current.isEditing).toBe(false));
  // The typed 400 outlives the save, because the claim, still at 350, has not been loaded since.
  expect(result.current).toMatchObject({ edit: { engagedFees: '400' } });
  const { amcEditFolder, amcSaveEditFolder, amcConfirmEditFolder } = AnalyticsTags;
  expect(jest.mocked(fireTag).mock.calls.flat()).toEqual([
    amcEditFolder,
    amcSaveEditFolder,
    amcConfirmEditFolder,
  ]);

  // The phase is now 'saved', so the pencil only asks for a reload, and the fields stay closed
  // until `start` runs.
  act(() => result.current.onEditTap());
  expect(page.reload).toHaveBeenCalledTimes(1);
  expect(result.current.isEditing).toBe(false);
  act(() => result.current.start(detail));
  expect(result.current).toMatchObject({ isEditing: true, canSave: false });
});
