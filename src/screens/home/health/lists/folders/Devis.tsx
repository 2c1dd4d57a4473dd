/*
 * Lists the member's quotes, opens their details and lets him deposit a new one. `useFolders`
 * reads them page by page under the current filter, and `FolderList` draws each as a
 * `DevisElementCard`. The dots of a card open the sheet through a ref; a choice made there reaches
 * the same `showFolderDetails` as a press on the card, only later.
 */
import { useCallback, useEffect, useRef } from 'react';
import { AnalyticsTags } from '../../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../../core/analytics/fireTag';
import { navigate, navigationType } from '../../../../../core/navigation/navigate';
import type { FolderView } from '../../../../../core/navigation/ScreenInputs';
import { ScreenNames } from '../../../../../core/navigation/ScreenNames';
import type { FolderSummary } from '../../../../../core/server/records/folders';
import { folderType } from '../../../../../core/tables/folders';
import { FolderList } from '../../../kit/lists/FolderList';
import type { ListTabProps } from '../../../kit/shell/types';
import { FloatingButton } from '../FloatingButton';
import { RBSheetInfo, type RBSheetInfoHandle } from '../RBSheetInfo';
import { DevisElementCard } from './DevisElementCard';
import { quotesLook } from './quotesLook';
import { afterSheet, receptionDate, useFolders } from './useFolders';

/** The member's quotes. */
export function Devis({ componentId, inProgesssDocs, gotoHomeScreen }: ListTabProps) {
  const list = useFolders(folderType.agreement, inProgesssDocs);
  const { reload, isLoading } = list;
  const sheet = useRef<RBSheetInfoHandle<FolderSummary>>(null);
  // Counts the visit once per mount. The narrower lists have events of their own in `quotesLook`.
  useEffect(() => fireTag(AnalyticsTags.agreementsList), []);

  // Only the number of the quote travels, not the folder. A card passes no view and so gets 1: a
  // press on quote 5000001 pushes the details with '5000001', 1 and `reload`.
  const showFolderDetails = useCallback(
    ({ numeroDeclaration }: FolderSummary, view: FolderView = 1) =>
      navigate(
        navigationType.push,
        ScreenNames.devisDetails,
        componentId,
        numeroDeclaration,
        view,
        reload,
      ),
    [componentId, reload],
  );
  // Keeps its identity for the life of the screen, which the memoised card relies on.
  const showActions = useCallback((folder: FolderSummary) => sheet.current?.open(folder), []);

  // The two `undefined` hold the places of the number and the view, so that `reload` comes at the
  // same position as for the details.
  const navigateToDepositDevis = () =>
    navigate(
      navigationType.push,
      ScreenNames.devisDepositScreen,
      componentId,
      undefined,
      undefined,
      reload,
    );

  // A pull while the list is loading is ignored. From the sheet the details open 300 ms after the
  // choice, because of `afterSheet`; from a card they open at once.
  return (
    <>
      <FolderList
        list={list}
        look={quotesLook}
        dateOf={receptionDate}
        renderCard={(folder) => (
          <DevisElementCard
            data={folder}
            showFolderDetails={showFolderDetails}
            showActions={showActions}
            accessibilityLabel="devis_listing"
          />
        )}
        onPull={() => isLoading || reload()}
        onBack={gotoHomeScreen}
      >
        {(isScrolling) => (
          <FloatingButton
            icon="file-plus-outline"
            text="dashboard_devis_button"
            isMinimized={isScrolling}
            onPress={navigateToDepositDevis}
            ids={['dashboard_devis_floating_button']}
          />
        )}
      </FolderList>
      <RBSheetInfo ref={sheet} showFolderDetails={afterSheet(showFolderDetails)} />
    </>
  );
}
