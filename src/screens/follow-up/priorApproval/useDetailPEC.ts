/*
 * Supplies the page of a prior approval with its data and actions. `useFolderPage` is given the
 * request to make, the way to find the patient and what to do after loading. Its result is
 * returned with the cancelling, the missing documents and the download added. When the member
 * arrived in order to cancel, the first load leads straight on to the cancellation screen.
 */
import { useRef } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { navigateToPecMissingDocs } from '../../../core/navigation/folderScreens';
import { navigate, navigationType, type ScreenProps } from '../../../core/navigation/navigate';
import type { PecElement } from '../../../core/navigation/ScreenInputs';
import { ScreenNames } from '../../../core/navigation/ScreenNames';
import { fetchData } from '../../../core/server/fetchData';
import type { PecDetail, PecDocument } from '../../../core/server/records/pec';
import { folderType } from '../../../core/tables/folders';
import { satisfaction } from '../../../core/tables/satisfaction';
import { getBeneficiarySexeAndType } from '../../../shared/member/beneficiarySexe';
import { useFolderPage } from '../kit/page/useFolderPage';

export type DetailPECProps = ScreenProps<'DetailPEC'>;

export function useDetailPEC({ componentId, data, otherData, refresh }: DetailPECProps) {
  // Without `data` the page still gets an element, with an empty number, so the code below needs
  // no null checks.
  const element: PecElement = data ?? { numeroDeclaration: '' };
  /** The member came to cancel: the page goes on to that, once. */
  const isCancelling = useRef(otherData?.cancelPec);

  const page = useFolderPage<PecDetail>({
    componentId,
    number: element.numeroDeclaration,
    firstView: otherData?.selectedView,
    ask: () => fetchData.getDetail(element.numeroDeclaration, folderType.pec),
    patientOf: ({ numeroBeneficiaire }) => getBeneficiarySexeAndType(numeroBeneficiaire),
    // The ref is cleared after the first load, so a later load of the same page does not push the
    // cancellation screen again. A ref also changes without a new render.
    onLoaded(detail) {
      if (isCancelling.current) onCancelPecPress(detail);
      isCancelling.current = false;
    },
    survey: satisfaction.detailPec,
  });

  // Used by the button and by `onLoaded` alike, so both ways fire the tag. It needs the loaded
  // detail, which is handed to the next screen together with `refresh`.
  function onCancelPecPress(detail: PecDetail) {
    fireTag(AnalyticsTags.pecCancellation);
    const screen = ScreenNames.cancelPecScreen;
    navigate(navigationType.push, screen, componentId, detail, undefined, refresh);
  }

  return {
    ...page,
    onCancelPecPress,

    // Passes on the element the page was opened with, not the loaded detail.
    navigateToMissingDocsPage: () => navigateToPecMissingDocs(componentId, element, refresh),

    // The download is given as a function, so `page.open` decides when it runs. `page.offer` is
    // handed over as the step for an opened document.
    downloadFile: ({ numeroDocument, nomDocument }: PecDocument) =>
      page.open('document', () => fetchData.downloadFile(numeroDocument, nomDocument), {
        onOpened: page.offer,
        offersOnIos: true,
      }),
  };
}
