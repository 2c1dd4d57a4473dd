/*
 * Describes how the list of claims looks, as plain data that `ListRepayement` hands to
 * `FolderList`. Names of states come from the folder helpers, while the chip colours come with
 * `healthLook`.
 */
import type { MobileStatusFilter } from '../../../../../core/server/records/folders';
import { folderStatus } from '../../../../../core/tables/folders';
import { mobileStatusCodeToNameMapping } from '../../../../../shared/status/folderStatusHelpers';
import type { ListLook } from '../../../kit/lists/ListLook';
import { healthLook, statusDrawing } from '../healthLook';

/**
 * There is no filter for granted claims: the state that ends well here is the reimbursed one,
 * drawn with the same 'done' mark as a granted quote.
 */
export const claimsLook: ListLook<MobileStatusFilter> = {
  ...healthLook,
  statuses: [
    { status: folderStatus.allMobile, title: 'repayment_list_all_top_bar_list' },
    { status: folderStatus.reimbursedMobile, title: 'repayment_list_refended_top_bar_list' },
    { status: folderStatus.inProgressMobile, title: 'repayment_list_in_progress_top_bar_list' },
    { status: folderStatus.rejectedMobile, title: 'repayment_list_rejected_top_bar_list' },
  ],
  nameOf: mobileStatusCodeToNameMapping,
  Drawing: statusDrawing('claim'),
  sizes: { large: 190, compact: 110, circle: 60, chip: 70 },
  filterBar: { text: 'pec_filter_title', staysWhileLoading: true },
  emptyTexts: ['refund_empty_list', 'refund_empty_list_with_filter'],
};
