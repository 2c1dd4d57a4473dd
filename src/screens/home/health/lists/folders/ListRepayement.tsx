/*
 * Lists the member's claims and opens the one he picks, from its card or from the sheet behind its
 * dots. It shares `useFolders`, the card and the delay after the sheet with the quotes, and
 * differs by the folder type, the look and the detail screen. Nothing can be added from here, so
 * `FolderList` gets no floating button.
 */
import { useCallback, useEffect, useRef } from 'react';
import { AnalyticsTags } from '../../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../../core/analytics/fireTag';
import { navigateToDossierDetail } from '../../../../../core/navigation/folderScreens';
import type { FolderSummary } from '../../../../../core/server/records/folders';
import { folderType } from '../../../../../core/tables/folders';
import { FolderList } from '../../../kit/lists/FolderList';
import type { ListTabProps } from '../../../kit/shell/types';
import { RBSheetInfo, type RBSheetInfoHandle } from '../RBSheetInfo';
import { claimsLook } from './claimsLook';
import { DevisElementCard } from './DevisElementCard';
import { afterSheet, receptionDate, useFolders } from './useFolders';

/** The member's claims. */
export function ListRepayement({ componentId, inProgesssDocs, gotoHomeScreen }: ListTabProps) {
  // The type decides which folders are read; `inProgesssDocs` only sets the first filter, which
  // the list can change later.
  const list = useFolders(folderType.refund, inProgesssDocs);
  const { reload } = list;
  const sheet = useRef<RBSheetInfoHandle<FolderSummary>>(null);
  useEffect(() => fireTag(AnalyticsTags.refundList), []);

  // Passes the whole folder and its type, where the quotes pass only a number. It changes only
  // with `componentId` or `reload`; a new function at each render would defeat the `memo` of the
  // cards.
  const showFolderDetails = useCallback(
    (folder: FolderSummary) =>
      navigateToDossierDetail(componentId, folder, folderType.refund, reload),
    [componentId, reload],
  );
  const showActions = useCallback((folder: FolderSummary) => sheet.current?.open(folder), []);

  return (
    <>
      <FolderList
        list={list}
        look={claimsLook}
        dateOf={receptionDate}
        renderCard={(folder) => (
          <DevisElementCard
            data={folder}
            showFolderDetails={showFolderDetails}
            showActions={showActions}
          />
        )}
        onPull={reload}
        onBack={gotoHomeScreen}
      />
      <RBSheetInfo ref={sheet} showFolderDetails={afterSheet(showFolderDetails)} />
    </>
  );
}
