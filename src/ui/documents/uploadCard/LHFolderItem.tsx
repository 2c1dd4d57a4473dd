import { color } from '../../../core/theme/color';
import { rowActions, type UploadFileItem } from '../../../core/uploads/records';
import type { Identified } from '../../partIds';
import { FileRow } from '../rows/FileRow';
import type { OnPressCancel } from '../rows/OnPressCancel';

/** Tells the screens with documents of an earlier journey that the file belongs to this one. */
export const addedNow = 2;

export type LHRowProps = Identified & {
  file: UploadFileItem;
  onPressCancel?: OnPressCancel<typeof addedNow>;
};

type Props = LHRowProps & {
  /** The file can't be removed now. */
  isEditing?: boolean;
  /** Neither its size nor the cross. */
  noSize?: boolean;
};

/** An uploaded file, on a card or in a recap. */
export const LHFolderItem = ({ file, onPressCancel, isEditing = false, ...props }: Props) => (
  <FileRow
    noSize={props.noSize}
    testID={props.accessibilityLabel}
    file={file}
    nameColor={color.grey}
    onRemove={
      isEditing
        ? undefined
        : () => onPressCancel?.(file.name, rowActions.delete, file.MissingDocIndex, addedNow)
    }
  />
);
