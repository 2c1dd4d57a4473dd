import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { fetchData } from '../../../core/server/fetchData';
import type { AmcFileDetail, FolderDocument } from '../../../core/server/records/folders';
import { satisfaction } from '../../../core/tables/satisfaction';
import { useSurvey } from '../../../shared/survey/useSurvey';
import type { Letter } from '../kit/cards/letters';
import type { FolderView } from '../kit/page/FolderHead';
import { useDownloads } from '../kit/page/useDownloads';
import { useFolder } from '../kit/page/useFolder';
import { useJoinHint } from '../kit/requestedDocuments/useJoinHint';
import { useRequested } from '../kit/requestedDocuments/useRequested';
import { requestedDocuments, requestedOf } from './amcRules';
import { useAmcEdit } from './edit/useAmcEdit';

/** The claim's number. */
export type AmcDetailsProps = ScreenProps<string>;

/** Where the documents asked for stand under those of the claim. */
const missedDocsOffset = 600;

export function useAmcDetails({ componentId, data, refresh }: AmcDetailsProps) {
  const number = data ?? '';
  const [selectedView, setSelectedView] = useState<FolderView>(1);
  const scroller = useRef<ScrollViewInstance>(null);

  const { requests, ...folder } = useFolder<AmcFileDetail>({
    ask: () => fetchData.getAmcDetails(number),
    beneficiaryNumber: ({ sicknessFile }) => sicknessFile.beneficiaryNumber,
    onLoaded(detail) {
      requested.uploads.start(requestedOf(detail));
      correction.start(detail);
    },
  });
  const requested = useRequested(requestedDocuments, { requests, refresh, onEnd: folder.reload });
  const correction = useAmcEdit({
    file: folder.detail?.sicknessFile,
    requests,
    reload: folder.reload,
    refresh,
    showDocuments: () => setSelectedView(2),
  });
  const { point, ...hint } = useJoinHint();
  const { offer, survey } = useSurvey(satisfaction.detailAmc);
  const { open, openLetter, viewer } = useDownloads(requests);

  return {
    requests,
    folder,
    requested,
    correction,
    hint,
    selectedView,
    setSelectedView,
    scroller,
    survey,
    viewer,

    popToListPec: () => pop(componentId),

    downloadCorrespondenceLetter: (letter: Letter) => openLetter(letter, number, offer),

    downloadFile: (id: FolderDocument['id'], fileName: string) =>
      open('document', () => fetchData.downloadAmcFile(number, id, fileName), {
        offersOnIos: true,
      }),

    accessToMissingDocs() {
      fireTag(AnalyticsTags.addMissedDocsAmc);
      setSelectedView(2);
      // The other tab has to stand before it can scroll.
      setTimeout(() => scroller.current?.scrollTo({ y: missedDocsOffset }));
      void point();
    },
  };
}
