/*
 * Joins the loading of one quote with the handing in of its missing documents. useFolderPage
 * fetches the quote, onLoaded passes the reasons asked for to useRequested, and the end of an
 * upload leads back to the page and reloads it.
 */
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import type { ScreenProps } from '../../../core/navigation/navigate';
import { fetchData } from '../../../core/server/fetchData';
import type { DevisDetails } from '../../../core/server/records/quotes';
import { satisfaction } from '../../../core/tables/satisfaction';
import { getBeneficiarySexeAndType } from '../../../shared/member/beneficiarySexe';
import { useFolderPage } from '../kit/page/useFolderPage';
import { useRequested } from '../kit/requestedDocuments/useRequested';
import { asksForDocuments } from '../kit/rules/statusRules';
import { requestedDocuments, statusEvent } from './devisRules';

export type DevisDetailsProps = ScreenProps<'devisDetails'>;

export function useDevisDetails({ componentId, data, otherData, refresh }: DevisDetailsProps) {
  // Without data the number is an empty string, and the quote is asked for with that.
  const number = data ?? '';

  const page = useFolderPage<DevisDetails>({
    componentId,
    number,
    firstView: otherData,
    refresh,
    ask() {
      // The request starts before the tag is fired, and its promise is returned unawaited, so the
      // page deals with the answer or the failure.
      const answer = fetchData.getDevisDetails(number);
      fireTag(AnalyticsTags.agreementDetail);
      return answer;
    },
    patientOf: ({ sicknessFile }) => getBeneficiarySexeAndType(sicknessFile.beneficiaryNumber),
    onLoaded(detail) {
      const asked = detail.lastCorrespondence?.correspondanceDetail ?? [];
      // The requested constant is declared further down, since it needs page first. This works as
      // long as onLoaded runs after the render has got past that declaration.
      if (asksForDocuments(detail.sicknessFile.codeStatus)) {
        requested.start(asked.map(({ pattern }) => ({ motif: pattern })));
      }
      fireTag(statusEvent(detail.sicknessFile.codeStatus));
    },
    survey: satisfaction.detailDevis,
  });
  const requested = useRequested(requestedDocuments, {
    requests: page.requests,
    changing: page.folder.changing,
    onEnd() {
      // The reload fetches the quote again, so that its status can reflect the documents just
      // sent.
      page.setSelectedView(1);
      page.folder.reload();
    },
  });

  return {
    ...page,
    requested,

    accessToMissingDocs() {
      fireTag(AnalyticsTags.devisUploadMissingDocs);
      page.setSelectedView(2);
    },
  };
}
