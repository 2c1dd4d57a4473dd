/*
 * Describes how the list of approvals looks: the states it can be narrowed to, their titles and
 * drawings, the sizes of its top bar and the ids of its parts. It is plain data that
 * `PriseEnCharge` hands to `FolderList`, laid over what the health lists share.
 */
import type { PecMobileStatus } from '../../../../../core/server/records/pec';
import { pecStatus } from '../../../../../core/tables/folders';
import { mobileStatusCodeToNameMapping } from '../../../../../shared/status/pecStatusHelpers';
import type { ListLook } from '../../../kit/lists/ListLook';
import { healthLook, statusDrawing } from '../healthLook';

/**
 * "All" is added to the states an approval can have, as it is a choice of the filter only.
 */
export type PecFilter = PecMobileStatus | typeof pecStatus.allMobile;

/**
 * `healthLook` is spread first, so a key repeated below it would replace the shared one. A state
 * added here also needs its entry in the `marks` of `healthLook`, from which `statusDrawing` takes
 * the mark.
 */
export const approvalsLook: ListLook<PecFilter> = {
  ...healthLook,
  statuses: [
    { status: pecStatus.allMobile, title: 'pec_navbar_all_title', suffixes: ['_all', '_all'] },
    {
      status: pecStatus.grantedMobile,
      title: 'pec_navbar_granted_title',
      suffixes: ['_granted', '_granted'],
    },
    {
      status: pecStatus.canceledMobile,
      title: 'pec_navbar_canceled_title',
      suffixes: ['_canceled', '_canceled'],
    },
    {
      status: pecStatus.inProgressMobile,
      title: 'pec_navbar_inprogress_title',
      suffixes: ['_inprogress', '_inprogress'],
    },
    {
      status: pecStatus.rejectedMobile,
      title: 'pec_navbar_rejected_title',
      suffixes: ['_rejected', '_rejected'],
    },
  ],
  nameOf: mobileStatusCodeToNameMapping,
  Drawing: statusDrawing('approval'),
  sizes: { large: 220, compact: 120, circle: 50, chip: 60 },
  filterBar: { text: 'pec_filter_title' },
  emptyTexts: ['pec_empty_list', 'pec_empty_list_with_filter'],
  ids: {
    large: 'pec_listing_sticky_top_bar',
    compact: 'pec_listing_top_bar',
    filterBar: 'pec_filter_dropdown',
    filterSheet: 'pec_filter_list',
  },
};
