/*
 * Shows one uploaded file as a row and turns its remove button into a call of `onPressCancel`,
 * with the file's name, the delete action, its slot index and its operation id. Without that
 * callback, removing does nothing.
 */
import { color } from '../../../core/theme/color';
import { rowActions, type UploadFileItem } from '../../../core/uploads/records';
import { FileRow } from '../rows/FileRow';
import type { OnPressCancel } from '../rows/OnPressCancel';

export type RowProps = {
  file: UploadFileItem;
  onPressCancel?: OnPressCancel<UploadFileItem['operationId']>;
};

/** An uploaded file on a `MissingDocCard`. */
export const FolderListItem = ({ file, onPressCancel }: RowProps) => (
  <FileRow
    file={file}
    nameColor={color.greyishBrown}
    onRemove={() =>
      onPressCancel?.(file.name, rowActions.delete, file.MissingDocIndex, file.operationId)
    }
  />
);
