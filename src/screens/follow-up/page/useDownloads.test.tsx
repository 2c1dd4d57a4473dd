/*
 * Checks the two ways in which a fetched document reaches the member when offersOnIos is set:
 * opened directly, or put into the viewer on iOS. The same hook instance goes through both, so the
 * order of the steps matters.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ComponentProps, ReactElement } from 'react';
import { Platform } from 'react-native';
import { useRequests } from '../../../core/requests/useRequests';
import { openFile } from '../../../platform/files';
import type { LSFileViewer } from './LSFileViewer';
import { useDownloads } from './useDownloads';

jest.mock('../../../platform/files', () => ({ openFile: jest.fn() }));

type Viewer = ReactElement<ComponentProps<typeof LSFileViewer>>;

const opened = jest.mocked(openFile);
const place = 'file:///ordonnance.pdf';

test('iPhones offer a document first where the page wants it so, others open it', async () => {
  const { result } = renderHook(() => useDownloads(useRequests()));
  // Read afresh at each call, since a new render replaces the viewer element.
  const viewer = () => (result.current.viewer as Viewer).props;
  const download = () => result.current.open('document', async () => place, { offersOnIos: true });
  act(download);
  await waitFor(() => expect(opened).toHaveBeenCalledWith(place));
  expect(viewer().filePath).toBe(null);

  // Forgets the first opening, so that the last check sees only what happens on iOS.
  opened.mockClear();
  const phone = jest.replaceProperty(Platform, 'OS', 'ios');
  act(download);
  await waitFor(() => expect(viewer().filePath).toBe(place));
  phone.restore();
  // Closing has to empty the viewer without opening the file, even after a delay.
  act(() => viewer().onClose());
  expect(viewer().filePath).toBe(null);
  // Longer than a viewer waits.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(opened).not.toHaveBeenCalled();
});
