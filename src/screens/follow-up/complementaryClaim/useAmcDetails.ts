/*
 * Joins the parts of the complementary claim page into one hook. `useFolderPage` loads the claim,
 * and each load restarts both the requested documents and the correction. These two send through
 * the same `requests` and `changing` as the page, so they share its loading state and its way of
 * telling of changes. The join hint shares the scroller with the screen.
 */
import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import type { ScreenProps } from '../../../core/navigation/navigate';
import { fetchData } from '../../../core/server/fetchData';
import type { AmcFileDetail } from '../../../core/server/records/complementaryClaims';
import type { FolderDocument } from '../../../core/server/records/folders';
import { satisfaction } from '../../../core/tables/satisfaction';
import { getBeneficiarySexeAndType } from '../../../shared/member/beneficiarySexe';
import { useFolderPage } from '../kit/page/useFolderPage';
import { useRequested } from '../kit/requestedDocuments/useRequested';
import { requestedDocuments, requestedOf } from './amcRules';
import { useAmcEdit } from './edit/useAmcEdit';
import { useJoinHint } from './useJoinHint';

export type AmcDetailsProps = ScreenProps<'amcDetailsScreen'>;

export function useAmcDetails({ componentId, data, refresh }: AmcDetailsProps) {
  const number = data ?? '';
  const scroller = useRef<ScrollViewInstance>(null);

  const page = useFolderPage<AmcFileDetail>({
    componentId,
    number,
    refresh,
    ask: () => fetchData.getAmcDetails(number),
    patientOf: ({ sicknessFile }) => getBeneficiarySexeAndType(sicknessFile.beneficiaryNumber),
    // Uses `requested` and `correction`, which are declared further down: it may run only once
    // this render has passed them, never during the call of `useFolderPage` itself.
    onLoaded(detail) {
      requested.start(requestedOf(detail));
      correction.start(detail);
    },
    survey: satisfaction.detailAmc,
  });
  const { requests, folder, setSelectedView } = page;
  const { changing, reload } = folder;
  const requested = useRequested(requestedDocuments, { requests, changing, onEnd: reload });
  const correction = useAmcEdit({
    file: folder.detail?.sicknessFile,
    requests,
    changing,
    reload,
    // View 2 holds the documents, as in `accessToMissingDocs`.
    showDocuments: () => setSelectedView(2),
  });
  // `point` stays in here, because it makes sense only together with the change of view.
  const { point, ...hint } = useJoinHint(scroller);

  return {
    ...page,
    requested,
    correction,
    hint,
    scroller,

    // Must stand after `...page`, whose own `downloadFile` it replaces.
    downloadFile: (id: FolderDocument['id'], fileName: string) =>
      page.downloadFile(id, fileName, { offersOnIos: true }),

    accessToMissingDocs() {
      fireTag(AnalyticsTags.addMissedDocsAmc);
      setSelectedView(2);
      void point();
    },
  };
}
