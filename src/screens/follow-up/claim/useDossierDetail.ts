import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import type { DossierElement } from '../../../core/navigation/folderScreens';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { fetchData } from '../../../core/server/fetchData';
import type { DossierMaladieDetail, FolderDocument } from '../../../core/server/records/folders';
import { folderType } from '../../../core/tables/folders';
import { satisfaction } from '../../../core/tables/satisfaction';
import { useSurvey } from '../../../shared/survey/useSurvey';
import type { Letter } from '../kit/cards/letters';
import { asksForDocuments } from '../kit/cards/statusRules';
import type { FolderView } from '../kit/page/FolderHead';
import { useDownloads } from '../kit/page/useDownloads';
import { useFolder } from '../kit/page/useFolder';
import { useRequested } from '../kit/requestedDocuments/useRequested';
import { requestedDocuments, statusEvent } from './claimRules';

/** The type is given by the list of claims only. */
export type DossierDetailProps = ScreenProps<DossierElement, typeof folderType.refund>;

export function useDossierDetail({ componentId, data, otherData, refresh }: DossierDetailProps) {
  const number = data?.numeroDeclaration ?? '';
  const [selectedView, setSelectedView] = useState<FolderView>(1);
  /** Whether the stored documents are open at first: not above those that the insurer waits for. */
  const [showContent, setShowContent] = useState(true);
  const scroller = useRef<ScrollViewInstance>(null);

  const { requests, ...folder } = useFolder<DossierMaladieDetail>({
    ask() {
      const answer = fetchData.getDetail(number, otherData);
      const isFromList = otherData === folderType.refund;
      fireTag(isFromList ? AnalyticsTags.refundDetail : AnalyticsTags.agreementDetail);
      return answer;
    },
    beneficiaryNumber: ({ dossierMaladie }) => dossierMaladie.numeroBeneficiaire,
    onLoaded(detail) {
      if (asksForDocuments(detail.dossierMaladie.statutCode)) {
        setShowContent(false);
        const asked = detail.lastCorrespondence?.correspondanceDetail ?? [];
        requested.uploads.start(asked.map(({ motif }) => ({ motif })));
      }
      fireTag(statusEvent(detail.dossierMaladie.statutCode));
    },
  });
  const requested = useRequested(requestedDocuments, {
    requests,
    refresh,
    onEnd() {
      setSelectedView(1);
      folder.forget();
      folder.reload();
    },
  });
  const { offer, survey } = useSurvey(satisfaction.detailRepayment, () => setSelectedView(1));
  const { open, openLetter } = useDownloads(requests);

  return {
    requests,
    folder,
    requested,
    selectedView,
    setSelectedView,
    showContent,
    scroller,
    survey,

    popToListPec: () => pop(componentId),

    downloadCorrespondenceLetter: (letter: Letter) => openLetter(letter, number, offer),

    downloadFile: (id: FolderDocument['id'], fileName: string) =>
      open('document', () => fetchData.downloadAmcFile(number, id, fileName)),

    accessToMissingDocs() {
      fireTag(AnalyticsTags.factureUploadMissingDocs);
      setSelectedView(2);
      // The other tab has to stand before there is an end to scroll to.
      setTimeout(() => scroller.current?.scrollToEnd());
    },
  };
}
