import { useRef, useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import {
  navigateToPecMissingDocs,
  type PecElement,
  type PecEntry,
} from '../../../core/navigation/folderScreens';
import { navigate, navigationType, pop, type ScreenProps } from '../../../core/navigation/navigate';
import { ScreenNames } from '../../../core/navigation/ScreenNames';
import { fetchData } from '../../../core/server/fetchData';
import type { PecDetail, PecDocument } from '../../../core/server/records/pec';
import { folderType } from '../../../core/tables/folders';
import { satisfaction } from '../../../core/tables/satisfaction';
import { useSurvey } from '../../../shared/survey/useSurvey';
import type { Letter } from '../kit/cards/letters';
import type { FolderView } from '../kit/page/FolderHead';
import { useDownloads } from '../kit/page/useDownloads';
import { useFolder } from '../kit/page/useFolder';

export type DetailPECProps = ScreenProps<PecElement, PecEntry>;

export function useDetailPEC({ componentId, data, otherData, refresh }: DetailPECProps) {
  const element: PecElement = data ?? { numeroDeclaration: '' };
  const [selectedView, setSelectedView] = useState<FolderView>(otherData?.selectedView ?? 1);
  /** The member came to cancel: the page goes on to that, once. */
  const isCancelling = useRef(otherData?.cancelPec);

  const { requests, ...folder } = useFolder<PecDetail>({
    ask: () => fetchData.getDetail(element.numeroDeclaration, folderType.pec),
    beneficiaryNumber: ({ numeroBeneficiaire }) => numeroBeneficiaire,
    onLoaded(detail) {
      if (isCancelling.current) onCancelPecPress(detail);
      isCancelling.current = false;
    },
  });
  const { offer, survey } = useSurvey(satisfaction.detailPec);
  const { open, openLetter, viewer } = useDownloads(requests);

  function onCancelPecPress(detail: PecDetail) {
    fireTag(AnalyticsTags.pecCancellation);
    navigate(
      navigationType.push,
      ScreenNames.cancelPecScreen,
      componentId,
      detail,
      undefined,
      folder.reload,
      refresh,
    );
  }

  return {
    requests,
    folder,
    selectedView,
    setSelectedView,
    survey,
    viewer,
    onCancelPecPress,

    popToListPec: () => pop(componentId),

    navigateToMissingDocsPage: () => navigateToPecMissingDocs(componentId, element, folder.reload),

    downloadCorrespondenceLetter: (letter: Letter) =>
      openLetter(letter, element.numeroDeclaration, offer),

    downloadFile: ({ numeroDocument, nomDocument }: PecDocument) =>
      open('document', () => fetchData.downloadFile(numeroDocument, nomDocument), {
        onOpened: offer,
        offersOnIos: true,
      }),
  };
}
