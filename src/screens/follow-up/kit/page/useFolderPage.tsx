/*
 * Joins what a folder's page needs into one result: the loaded folder, the selected tab, downloads
 * and the survey. The `requests` that `useFolder` returns are handed on to `useDownloads`, so
 * loading and downloads report to the same place. A letter that was opened leads on to `offer`,
 * while `downloadFile` leads there only if its caller passes `onOpened`. The page has to draw
 * `dialogs`, or neither the survey nor the viewer can appear.
 */
import { useState } from 'react';
import { pop } from '../../../../core/navigation/navigate';
import type { FolderView } from '../../../../core/navigation/ScreenInputs';
import { fetchData } from '../../../../core/server/fetchData';
import type { FolderDocument } from '../../../../core/server/records/folders';
import type { CsatJourney } from '../../../../core/server/records/surveys';
import { useSurvey } from '../../../../shared/survey/useSurvey';
import type { Letter } from '../rules/letters';
import { type DownloadOptions, useDownloads } from './useDownloads';
import { type FolderKind, useFolder } from './useFolder';

type FolderPageKind<Detail> = FolderKind<Detail> & {
  componentId: string;
  /** The folder's. */
  number: string;
  firstView?: FolderView;
  /** Offered once a letter has been opened. */
  survey: CsatJourney;
  onSurveyEnd?: () => void;
};

/** What the pages of all folders can do: two tabs, a way back, letters and documents. */
export function useFolderPage<Detail>(kind: FolderPageKind<Detail>) {
  const { componentId, number } = kind;
  // `firstView` counts for the first render only: a later change of it doesn't switch the tab.
  const [selectedView, setSelectedView] = useState<FolderView>(kind.firstView ?? 1);
  const { requests, ...folder } = useFolder<Detail>(kind);
  const { offer, survey } = useSurvey(kind.survey, kind.onSurveyEnd);
  const { open, openLetter, viewer } = useDownloads(requests);

  return {
    requests,
    folder,
    selectedView,
    setSelectedView,
    open,
    offer,

    popToListPec: () => pop(componentId),

    downloadCorrespondenceLetter: (letter: Letter) => openLetter(letter, number, offer),

    downloadFile: (id: FolderDocument['id'], fileName: string, options?: DownloadOptions) =>
      open('document', () => fetchData.downloadAmcFile(number, id, fileName), options),

    dialogs: (
      <>
        {survey}
        {viewer}
      </>
    ),
  };
}
