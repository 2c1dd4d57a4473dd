import { useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { fetchData } from '../../../core/server/fetchData';
import type { DevisDetails, FolderDocument } from '../../../core/server/records/folders';
import { satisfaction } from '../../../core/tables/satisfaction';
import { useSurvey } from '../../../shared/survey/useSurvey';
import type { Letter } from '../kit/cards/letters';
import { asksForDocuments } from '../kit/cards/statusRules';
import type { FolderView } from '../kit/page/FolderHead';
import { useDownloads } from '../kit/page/useDownloads';
import { useFolder } from '../kit/page/useFolder';
import { useRequested } from '../kit/requestedDocuments/useRequested';
import { requestedDocuments, statusEvent } from './devisRules';

/** The quote's number, and the tab that it opens on. */
export type DevisDetailsProps = ScreenProps<string, FolderView>;

export function useDevisDetails({ componentId, data, otherData, refresh }: DevisDetailsProps) {
  const number = data ?? '';
  const [selectedView, setSelectedView] = useState<FolderView>(otherData ?? 1);

  const { requests, ...folder } = useFolder<DevisDetails>({
    ask() {
      const answer = fetchData.getDevisDetails(number);
      fireTag(AnalyticsTags.agreementDetail);
      return answer;
    },
    beneficiaryNumber: ({ sicknessFile }) => sicknessFile.beneficiaryNumber,
    onLoaded(detail) {
      const asked = detail.lastCorrespondence?.correspondanceDetail ?? [];
      if (asksForDocuments(detail.sicknessFile.codeStatus)) {
        requested.uploads.start(asked.map(({ pattern }) => ({ motif: pattern })));
      }
      fireTag(statusEvent(detail.sicknessFile.codeStatus));
    },
  });
  const requested = useRequested(requestedDocuments, {
    requests,
    refresh,
    onEnd() {
      setSelectedView(1);
      folder.reload();
    },
  });
  const { offer, survey } = useSurvey(satisfaction.detailDevis);
  const { open, openLetter } = useDownloads(requests);

  return {
    requests,
    folder,
    requested,
    selectedView,
    setSelectedView,
    survey,

    popToListPec: () => pop(componentId),

    downloadCorrespondenceLetter: (letter: Letter) => openLetter(letter, number, offer),

    downloadFile: (id: FolderDocument['id'], fileName: string) =>
      open('document', () => fetchData.downloadAmcFile(number, id, fileName)),

    accessToMissingDocs() {
      fireTag(AnalyticsTags.devisUploadMissingDocs);
      setSelectedView(2);
    },
  };
}
