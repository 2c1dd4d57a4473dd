/*
 * Describes how the list of quotes looks, as plain data that `Devis` hands to `FolderList`. It has
 * the sizes and filter bar of the claims, but its own states, and adds analytics events and ids.
 */
import { AnalyticsTags } from '../../../../../core/analytics/AnalyticsTags';
import type { MobileStatusFilter } from '../../../../../core/server/records/folders';
import { folderStatus } from '../../../../../core/tables/folders';
import { mobileStatusCodeToNameMapping } from '../../../../../shared/status/folderStatusHelpers';
import type { ListLook } from '../../../kit/lists/ListLook';
import { healthLook, statusDrawing } from '../healthLook';

/**
 * "All" has no event here; `Devis` fires its own tag when it mounts. The two suffixes of the state
 * in progress differ in spelling, '_inProgress' and '_in_progress', so one cannot be derived from
 * the other, and the pair must keep its order.
 */
export const quotesLook: ListLook<MobileStatusFilter> = {
  ...healthLook,
  statuses: [
    {
      status: folderStatus.allMobile,
      title: 'devis_list_all_top_bar_list',
      suffixes: ['_all', '_all'],
    },
    {
      status: folderStatus.grantedMobile,
      title: 'devis_list_granted_top_bar_list',
      event: AnalyticsTags.devisAccordedList,
      suffixes: ['_granted', '_granted'],
    },
    {
      status: folderStatus.inProgressMobile,
      title: 'devis_list_in_progress_top_bar_list',
      event: AnalyticsTags.devisInProgressList,
      suffixes: ['_inProgress', '_in_progress'],
    },
    {
      status: folderStatus.rejectedMobile,
      title: 'devis_list_rejected_top_bar_list',
      event: AnalyticsTags.devisRejectedList,
      suffixes: ['_rejected', '_rejected'],
    },
  ],
  nameOf: mobileStatusCodeToNameMapping,
  Drawing: statusDrawing('quote'),
  sizes: { large: 190, compact: 110, circle: 60, chip: 70 },
  filterBar: { text: 'pec_filter_title', staysWhileLoading: true },
  emptyTexts: ['agreement_empty_list', 'agreement_empty_list_with_filtre'],
  ids: {
    large: 'devis_top_bar',
    compact: 'devis_sticky_top_bar',
    filterBar: 'devis_filter_dropdown',
    filterSheet: 'devis_filter_list',
    alert: 'devis_listing_error_api_modal',
  },
};
