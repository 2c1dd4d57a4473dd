/*
 * Drives the detail screen of a claim by joining two hooks: one loads the folder and holds the
 * selected view, the other collects and sends the requested documents. Once a claim is loaded, its
 * status decides whether the upload list is started. After a successful sending the status view is
 * shown and the claim is loaded afresh. The two share the requests and the changing state of the
 * page.
 */
import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import type { ScreenProps } from '../../../core/navigation/navigate';
import { fetchData } from '../../../core/server/fetchData';
import type { DossierMaladieDetail } from '../../../core/server/records/claims';
import { folderType } from '../../../core/tables/folders';
import { satisfaction } from '../../../core/tables/satisfaction';
import { getBeneficiarySexeForFolder } from '../../../shared/member/beneficiarySexe';
import { useFolderPage } from '../kit/page/useFolderPage';
import { useRequested } from '../kit/requestedDocuments/useRequested';
import { asksForDocuments } from '../kit/rules/statusRules';
import { requestedDocuments, statusEvent } from './claimRules';

export type DossierDetailProps = ScreenProps<'detailDossier'>;

export function useDossierDetail({ componentId, data, otherData, refresh }: DossierDetailProps) {
  const number = data?.numeroDeclaration ?? '';
  /** Whether the stored documents are open at first: not above those that the insurer waits for. */
  const [showContent, setShowContent] = useState(true);
  const scroller = useRef<ScrollViewInstance>(null);

  const page = useFolderPage<DossierMaladieDetail>({
    componentId,
    number,
    refresh,
    // The request is started before the tag is fired, and its answer is returned without waiting
    // here. The value of otherData both goes to the server call and decides which of the two tags
    // is counted.
    ask() {
      const answer = fetchData.getDetail(number, otherData);
      const isFromList = otherData === folderType.refund;
      fireTag(isFromList ? AnalyticsTags.refundDetail : AnalyticsTags.agreementDetail);
      return answer;
    },
    patientOf: getBeneficiarySexeForFolder,
    // This uses requested, which is only declared further down. That works because it runs after
    // the hook body has finished; called during useFolderPage itself, it would fail.
    onLoaded(detail) {
      if (asksForDocuments(detail.dossierMaladie.statutCode)) {
        setShowContent(false);
        // A claim that asks for documents but has no letter details starts with an empty list
        // instead of failing.
        const asked = detail.lastCorrespondence?.correspondanceDetail ?? [];
        requested.start(asked.map(({ motif }) => ({ motif })));
      }
      fireTag(statusEvent(detail.dossierMaladie.statutCode));
    },
    survey: satisfaction.detailRepayment,
    onSurveyEnd: showStatus,
  });
  const requested = useRequested(requestedDocuments, {
    requests: page.requests,
    changing: page.folder.changing,
    // The member is taken to the status first; then the stored claim is dropped before the reload,
    // since its status may have changed with the sending.
    onEnd() {
      showStatus();
      page.folder.forget();
      page.folder.reload();
    },
  });

  // As a function declaration it is hoisted, so it can be handed to useFolderPage above although
  // it uses page.
  function showStatus() {
    page.setSelectedView(1);
  }

  // The own entries come after the spread, so they would win over entries of the same name in
  // page.
  return {
    ...page,
    requested,
    showContent,
    scroller,

    accessToMissingDocs() {
      fireTag(AnalyticsTags.factureUploadMissingDocs);
      page.setSelectedView(2);
      // The other tab has to stand before there is an end to scroll to.
      setTimeout(() => scroller.current?.scrollToEnd());
    },
  };
}
