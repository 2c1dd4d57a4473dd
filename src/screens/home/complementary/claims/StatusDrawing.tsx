/*
 * Picks the icon that stands for a status filter and gives it its colour. Statuses with a drawing
 * of their own are looked up in a table; the others share two plain icons that are tinted here.
 * The same size and colour props serve both paths.
 */
import type { ComponentProps } from 'react';
import {
  AllAmcIcon,
  DepositedAmcIcon,
  InprogressAmcIcon,
  ReimbursedAmcIcon,
  RejectedAmcIcon,
} from '../../../../assets/status/AmcIcons';
import type { MobileStatusFilter } from '../../../../core/server/records/folders';
import { folderStatus } from '../../../../core/tables/folders';
import { color } from '../../../../core/theme/color';

/** The drawings that have colours of their own. */
export const folderIcons: Record<MobileStatusFilter, typeof DepositedAmcIcon | null> = {
  [folderStatus.allMobile]: null,
  [folderStatus.inProgressMobile]: null,
  [folderStatus.grantedMobile]: null,
  [folderStatus.depositMobile]: DepositedAmcIcon,
  [folderStatus.reimbursedMobile]: ReimbursedAmcIcon,
  [folderStatus.rejectedMobile]: RejectedAmcIcon,
};

/**
 * The look props come from one of the coloured icons, so they can be handed on to it unchanged.
 */
type Props = { status: MobileStatusFilter } & Pick<
  ComponentProps<typeof DepositedAmcIcon>,
  'width' | 'height' | 'disbaled' | 'customColor'
>;

/** What stands for a status that the list can be narrowed to. */
export function StatusDrawing({ status, ...look }: Props) {
  const FolderIcon = folderIcons[status];
  if (FolderIcon) return <FolderIcon {...look} />;
  // A colour given by the caller wins; otherwise the plain icon is white when disbaled and orange
  // when not. Both props are taken out of the rest, so the plain icon receives only its size and
  // the resulting color.
  const { disbaled, customColor = disbaled ? color.white : color.flushOrange, ...size } = look;
  const PlainIcon = status === folderStatus.allMobile ? AllAmcIcon : InprogressAmcIcon;
  return <PlainIcon {...size} color={customColor} />;
}
