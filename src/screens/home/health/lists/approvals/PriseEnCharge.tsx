/*
 * Lists the member's prior approvals and leads from them to the screens where one is opened,
 * completed, cancelled or requested. `useFolderList` holds the filter and calls `loadAll` with it;
 * the resulting list goes to `FolderList`, which draws a card for each approval. The dots of a
 * card open the shared sheet through a ref, and the sheet leads on to the details or to the
 * cancellation. Each of these navigations is handed `reload`, so that the screen it opens can have
 * the list read again.
 */
import { useCallback, useEffect, useRef } from 'react';
import { AnalyticsTags } from '../../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../../core/analytics/fireTag';
import {
  navigateToCreatePec,
  navigateToPECDetail,
  navigateToPecMissingDocs,
} from '../../../../../core/navigation/folderScreens';
import type { FolderView } from '../../../../../core/navigation/ScreenInputs';
import { fetchData } from '../../../../../core/server/fetchData';
import type { PecSummary } from '../../../../../core/server/records/pec';
import { pecStatus } from '../../../../../core/tables/folders';
import { FolderList } from '../../../kit/lists/FolderList';
import { type ListFilter, useFolderList } from '../../../kit/lists/useFolderList';
import type { ListTabProps } from '../../../kit/shell/types';
import { FloatingButton } from '../FloatingButton';
import { RBSheetInfo, type RBSheetInfoHandle } from '../RBSheetInfo';
import { approvalsLook, type PecFilter } from './approvalsLook';
import { PecElementCard } from './PecElementCard';

/** They come all at once: whatever the servers say, no page follows. */
async function loadAll({ beneficiary, status, period }: ListFilter<PecFilter>) {
  // The page is fixed at 0, and the page number that the claims and quotes use is not taken here.
  // Mind the order too: the beneficiary comes before the status, the reverse of
  // `fetchData.getFolder`.
  const answer = await fetchData.getPec(beneficiary, status, period, 0);
  // Copies the answer instead of changing it. `last` has to come after the spread, or the servers'
  // own value would win and the list could ask for a page that `loadAll` cannot give.
  return { ...answer, data: { ...answer.data, last: true } };
}

const requestDate = ({ dateSaisie }: PecSummary) => dateSaisie;

/** The member's prior approvals. */
export function PriseEnCharge({ componentId, inProgesssDocs, gotoHomeScreen }: ListTabProps) {
  // The second argument is the filter the list starts with: approvals in progress when the tab is
  // opened for those, else all of them.
  const list = useFolderList<PecSummary, PecFilter>(
    loadAll,
    inProgesssDocs ? pecStatus.inProgressMobile : pecStatus.allMobile,
  );
  const { reload, isLoading } = list;
  const sheet = useRef<RBSheetInfoHandle<PecSummary>>(null);
  // The empty dependency list counts one visit per mount; a reload or another filter does not
  // count again.
  useEffect(() => fireTag(AnalyticsTags.pecList), []);

  // `view` stays undefined when a card or the sheet names none. The `false` is what sets this
  // apart from the cancellation below, which opens the same screen with `true`.
  const showFolderDetails = useCallback(
    (approval: PecSummary, view?: FolderView) =>
      navigateToPECDetail(componentId, approval, reload, false, view),
    [componentId, reload],
  );
  const navigateToMissingDocsPage = useCallback(
    (approval: PecSummary) => navigateToPecMissingDocs(componentId, approval, reload),
    [componentId, reload],
  );
  // Goes through the ref rather than through state, so opening the sheet does not by itself draw
  // the list again. Before the sheet is mounted the ref is null and the press does nothing.
  const showActions = useCallback((approval: PecSummary) => sheet.current?.open(approval), []);

  return (
    <>
      <FolderList
        list={list}
        look={approvalsLook}
        dateOf={requestDate}
        renderCard={(approval, index) => (
          <PecElementCard
            data={approval}
            showFolderDetails={showFolderDetails}
            showActions={showActions}
            navigateToMissingDocsPage={navigateToMissingDocsPage}
            accessibilityLabel={`pecElementCard_${index}`}
          />
        )}
        onPull={() => isLoading || reload()}
        onBack={gotoHomeScreen}
      >
        {(isScrolling) => (
          <FloatingButton
            icon="plus"
            text="pec_request_button"
            isMinimized={isScrolling}
            onPress={() => {
              fireTag(AnalyticsTags.createPec);
              navigateToCreatePec(componentId, reload);
            }}
            ids={['pec_request_button', 'pec_request_text']}
          />
        )}
      </FolderList>
      <RBSheetInfo
        ref={sheet}
        showFolderDetails={showFolderDetails}
        cancelPec={(approval) => {
          // Counted as soon as the member chooses to cancel in the sheet, before the detail screen
          // opens.
          fireTag(AnalyticsTags.pecCancellation2);
          navigateToPECDetail(componentId, approval, reload, true);
        }}
      />
    </>
  );
}
