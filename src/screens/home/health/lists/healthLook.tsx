import type { ComponentProps } from 'react';
import { StatusIcon } from '../../../../assets/status/StatusIcon';
import type { MobileStatusFilter } from '../../../../core/server/records/folders';
import type { PecMobileStatus } from '../../../../core/server/records/pec';
import { folderStatus, pecStatus } from '../../../../core/tables/folders';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import * as pecStatusHelpers from '../../../../shared/status/pecStatusHelpers';
import { Icon } from '../../../../ui/icon/Icon';
import type { ListLook } from '../../kit/lists/ListLook';

type Drawing = ComponentProps<typeof StatusIcon>;

type Group = MobileStatusFilter | PecMobileStatus;

/** "All" has no mark, nor has what no list of the health cover can be narrowed to. */
const marks: Record<Group, Drawing['mark']> = {
  [folderStatus.allMobile]: undefined,
  [folderStatus.inProgressMobile]: 'inProgress',
  [folderStatus.grantedMobile]: 'done',
  [pecStatus.canceledMobile]: 'canceled',
  [folderStatus.rejectedMobile]: 'rejected',
  [folderStatus.reimbursedMobile]: 'done',
  [folderStatus.depositMobile]: undefined,
};

/** Draws the statuses of a list: its kind of folder, each with its mark. */
export const statusDrawing =
  (folder: Drawing['folder']) =>
  ({ status, isSelected }: { status: Group; isSelected: boolean }) => (
    <StatusIcon folder={folder} mark={marks[status]} isSelected={isSelected} size={scale(30)} />
  );

/** What the lists of the health cover have in common. */
export const healthLook = {
  heading: 'pec_navbar_title',
  // On the chips of claims and quotes too: their cards have other colours.
  chipColorOf: pecStatusHelpers.colorStatus,
  unselected: [
    { backgroundColor: color.white10Opacity },
    { backgroundColor: color.forestGreen, borderColor: color.algaeGreen },
  ],
  EmptyDrawing: () => (
    <Icon name="file-document-outline" size={scale(46)} color={color.lightSilver} />
  ),
} satisfies Partial<ListLook<string>>;
