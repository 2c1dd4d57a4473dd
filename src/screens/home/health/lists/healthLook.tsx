import type { ComponentProps } from 'react';
import { StatusIcon } from '../../../../assets/status/StatusIcon';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import * as pecStatusHelpers from '../../../../shared/status/pecStatusHelpers';
import { Icon } from '../../../../ui/icon/Icon';
import type { ListLook } from '../../kit/lists/ListLook';

type Drawing = ComponentProps<typeof StatusIcon>;

/** Draws the statuses of a list: its kind of folder, each with its mark. */
export const statusDrawing =
  (folder: Drawing['folder'], marks: Partial<Record<string, Drawing['mark']>>) =>
  ({ status, isSelected }: { status: string; isSelected: boolean }) => (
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
