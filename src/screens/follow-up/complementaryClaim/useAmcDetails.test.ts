/*
 * Checks that the claim page stays right when answers come in an awkward order. Each test deposits
 * its trust in one claim that can be corrected, opens the page on it, and then decides itself when
 * a held answer arrives. The first lets a correction finish after its page is gone; the second
 * lets an old reading finish after a newer correction.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { hold, logIn } from '../../../../tools/jest/standIn';
import { tellOfChange } from '../../../core/requests/changes';
import { fetchData } from '../../../core/server/fetchData';
import { folderStatus } from '../../../core/tables/folders';
import { useAmcDetails } from './useAmcDetails';

/** `onDraw` learns whether the page gives way to a spinner. */
async function openClaim(data: string, onDraw = jest.fn()) {
  const page = renderHook(() => {
    const state = useAmcDetails({ componentId: 'page', data });
    onDraw(state.requests.isLoading);
    return state;
  });
  // The correction works on the loaded file, so no test may touch the page before the detail is
  // there.
  await waitFor(() => expect(page.result.current.folder.detail).not.toBeNull());
  return page;
}

/** The number of a claim that can still be corrected. */
async function depositedClaim() {
  await logIn('0600000002');
  const { data } = await fetchData.amcList(folderStatus.depositMobile, 0, 0, 'All');
  return data.content[0]!.numeroDeclaration;
}

test('a claim shows a correction that arrives late, beside what is being typed', async () => {
  const number = await depositedClaim();
  const load = jest.spyOn(fetchData, 'getAmcDetails');
  // The update gets no answer until `arrive` is called, which leaves time to close one page and
  // open another.
  const arrive = hold({ path: 'amc/update' });

  const left = await openClaim(number);
  const correction = () => left.result.current.correction;
  act(() => correction().onEditTap());
  act(() => correction().onChange('engagedFees', '412'));
  act(() => correction().deleteFile(correction().edit.documents[0]!));
  act(() => correction().updateAmc());
  // The page goes while its correction is still under way; the answer must reach the next page all
  // the same.
  left.unmount();

  const onDraw = jest.fn();
  const { result } = await openClaim(number, onDraw);
  // The second document is the one kept, since the held correction deletes the first.
  const [, kept] = result.current.correction.edit.documents;
  act(() => result.current.correction.onEditTap());
  act(() => result.current.correction.onChange('consultationDate', '04-02-2026'));
  // Opening the page may have drawn a spinner; only the draws after this count.
  onDraw.mockClear();
  arrive();
  await waitFor(() => expect(result.current.folder.detail?.sicknessFile.costs).toBe(412));
  expect(onDraw).not.toHaveBeenCalledWith(true);
  expect(result.current.correction).toMatchObject({
    isEditing: true,
    edit: { consultationDate: '04-02-2026', documents: [kept], deleted: [] },
  });

  // What the page itself changes it knows.
  load.mockClear();
  act(() => result.current.correction.updateAmc());
  await waitFor(() => expect(result.current.correction.showSucessToast).toBe(true));
  expect(load).not.toHaveBeenCalled();
});

test('what was read before a correction was saved does not undo it', async () => {
  const number = await depositedClaim();
  const { result } = await openClaim(number);
  const before = await fetchData.getAmcDetails(number);
  let come!: (answer: typeof before) => void;
  const late = new Promise<typeof before>((resolve) => {
    come = resolve;
  });
  // Just one reading gets the late promise, the one that `tellOfChange` sets off; later ones go
  // through as usual.
  jest.spyOn(fetchData, 'getAmcDetails').mockImplementationOnce(() => late);
  act(() => tellOfChange());

  act(() => result.current.correction.onEditTap());
  act(() => result.current.correction.onChange('engagedFees', '512'));
  act(() => result.current.correction.updateAmc());
  await waitFor(() => expect(result.current.correction.showSucessToast).toBe(true));
  // The old costs arrive after 512 was saved, and must not take its place.
  come(before);
  await waitFor(() => expect(result.current.folder.detail?.sicknessFile.costs).toBe(512));
});
