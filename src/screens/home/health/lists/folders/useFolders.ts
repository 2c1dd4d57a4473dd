import { fetchData } from '../../../../../core/server/fetchData';
import type { FolderSummary, MobileStatusFilter } from '../../../../../core/server/records/folders';
import { type FolderType, folderStatus } from '../../../../../core/tables/folders';
import { useFolderList } from '../../../kit/lists/useFolderList';

/** The member's claims or quotes: at first all of them, or those in progress. */
export const useFolders = (type: Exclude<FolderType, 'PEC'>, inProgesssDocs: boolean) =>
  useFolderList<FolderSummary, MobileStatusFilter>(
    ({ status, beneficiary, period }, page) =>
      fetchData.getFolder(type, status, beneficiary, page, period),
    inProgesssDocs ? folderStatus.inProgressMobile : folderStatus.allMobile,
  );

export const receptionDate = ({ dateReception }: FolderSummary) => dateReception;

/** Lets the sheet with the actions go before the folder opens. */
export const afterSheet =
  <Inputs extends unknown[]>(open: (...inputs: Inputs) => void) =>
  (...inputs: Inputs) => {
    setTimeout(() => open(...inputs), 300);
  };
