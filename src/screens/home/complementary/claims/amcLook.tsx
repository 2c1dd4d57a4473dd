/*
 * Describes the list of complementary claims as one object of type ListLook: its heading, the
 * filters in their order, the colours and sizes, and what it shows when empty. Both drawing
 * functions go through StatusDrawing, so a status keeps the same icon in the filter bar and in the
 * empty list. Analytics events sit next to the statuses they belong to.
 */
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import type { MobileStatusFilter } from '../../../../core/server/records/folders';
import { folderStatus } from '../../../../core/tables/folders';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import {
  colorStatus,
  mobileStatusCodeToNameMapping,
} from '../../../../shared/status/AmcStatusMapping';
import type { ListLook } from '../../kit/lists/ListLook';
import { StatusDrawing } from './StatusDrawing';

/**
 * The filter for all claims has no event, and grantedMobile is not offered as a filter here.
 */
export const amcLook: ListLook<MobileStatusFilter> = {
  heading: 'amc_repayment_list_navbar_title',
  statuses: [
    { status: folderStatus.allMobile, title: 'amc_repayment_list_navbar_desc_all' },
    {
      status: folderStatus.depositMobile,
      title: 'amc_repayment_list_navbar_desc_deposited',
      event: AnalyticsTags.amcListDeposited,
    },
    {
      status: folderStatus.inProgressMobile,
      title: 'amc_repayment_list_navbar_desc_in_progress',
      event: AnalyticsTags.amcListInProgress,
    },
    {
      status: folderStatus.reimbursedMobile,
      title: 'amc_repayment_list_navbar_desc_reimbursed',
      event: AnalyticsTags.amcListReimbursed,
    },
    {
      status: folderStatus.rejectedMobile,
      title: 'amc_repayment_list_navbar_desc_rejected',
      event: AnalyticsTags.amcListRejected,
    },
  ],
  eventsWhileLoading: true,
  // The wrapper fixes the second argument to true, so callers of nameOf pass only a status.
  nameOf: (status) => mobileStatusCodeToNameMapping(status, true),
  chipColorOf: colorStatus,
  // An unselected filter is drawn as disbaled, which turns the plain icons white and leaves them
  // orange once selected. The icon for all claims is 30 high instead of 22 at the same width.
  Drawing: ({ status, isSelected }) => (
    <StatusDrawing
      status={status}
      disbaled={!isSelected}
      width={scale(26)}
      height={scale(status === folderStatus.allMobile ? 30 : 22)}
    />
  ),
  unselected: [
    { backgroundColor: color.blackWith10Opacity },
    { backgroundColor: color.blackWith10Opacity },
  ],
  sizes: { large: 190, compact: 100, circle: 46, chip: 57 },
  filterBar: { text: 'amc_repayment_list_filter_title' },
  // The explicit customColor takes precedence over the white and orange defaults of StatusDrawing,
  // so a plain icon is silver here whatever is selected.
  EmptyDrawing: ({ status }) => (
    <StatusDrawing
      status={status}
      customColor={color.lightSilver}
      width={scale(46)}
      height={scale(39)}
    />
  ),
  emptyTexts: ['amc_repayment_list_empty_list', 'amc_repayment_list_empty_list_with_filter'],
};
