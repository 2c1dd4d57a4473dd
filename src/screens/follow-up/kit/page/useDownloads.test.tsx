/*
 * Checks how a downloaded file reaches the member, and which download belongs to which letter. The
 * first test asks for the same document twice: on the tests' own platform the file is opened
 * directly, and as an iPhone its path goes to the viewer instead. The second follows a claim's
 * status through `letterOf` to the server call, the opening and the events. `openFile` is a mock,
 * so a call of it stands for a file that was shown.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ComponentProps, ReactElement } from 'react';
import { Platform } from 'react-native';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { useRequests } from '../../../../core/requests/useRequests';
import { fetchData } from '../../../../core/server/fetchData';
import type { DossierMaladieDetail } from '../../../../core/server/records/claims';
import { openFile } from '../../../../platform/files';
import { letterOf } from '../../claim/claimRules';
import type { LSFileViewer } from './LSFileViewer';
import { useDownloads } from './useDownloads';

jest.mock('../../../../core/analytics/fireTag');
jest.mock('../../../../platform/files', () => ({ openFile: jest.fn() }));

type Viewer = ReactElement<ComponentProps<typeof LSFileViewer>>;

const opened = jest.mocked(openFile);
const place = 'file:///ordonnance.pdf';

test('iPhones offer a document first where the page wants it so, others open it', async () => {
  const { result } = renderHook(() => useDownloads(useRequests()));
  const viewer = () => (result.current.viewer as Viewer).props;
  const download = () => result.current.open('document', async () => place, { offersOnIos: true });
  act(download);
  await waitFor(() => expect(opened).toHaveBeenCalledWith(place));
  expect(viewer().filePath).toBe(null);

  // Forgets the opening of the first half, so that the last expectation speaks of the iPhone
  // alone.
  opened.mockClear();
  const phone = jest.replaceProperty(Platform, 'OS', 'ios');
  act(download);
  await waitFor(() => expect(viewer().filePath).toBe(place));
  // `open` looks at the platform when it is called, so the real one can return once the viewer has
  // its path.
  phone.restore();
  act(() => viewer().onClose());
  expect(viewer().filePath).toBe(null);
  // Longer than a viewer waits.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(opened).not.toHaveBeenCalled();
});

// The last column lists the arguments of each expected `fireTag` call: one call for a statement,
// none for a letter.
test.each([
  ['RE', 'downloadDecompte', [[AnalyticsTags.reimbursementStatement]]],
  ['RJ_C', 'downloadCorrespondenceLetter', []],
] as const)(
  'what the insurer wrote on a claim %s comes by %s',
  async (statutCode, call, events) => {
    const download = jest.spyOn(fetchData, call).mockResolvedValue(place);
    const { result } = renderHook(() => useDownloads(useRequests()));
    const letter = letterOf({ dossierMaladie: { statutCode } } as DossierMaladieDetail);
    const onOpened = jest.fn();
    act(() => result.current.openLetter(letter!, '5000001', onOpened));
    await waitFor(() => expect(opened).toHaveBeenCalledWith(place));
    expect(onOpened).toHaveBeenCalled();
    expect(download).toHaveBeenCalledWith('5000001');
    // Compares the whole list, so a call left over from the case before would fail here.
    expect(jest.mocked(fireTag).mock.calls).toEqual(events);
  },
);
