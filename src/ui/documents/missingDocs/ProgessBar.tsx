/*
 * Adapts a card's file to `ProgressRow`: the name serves as title, the percentage goes under the
 * bar as its child, and the cross reports the name, the cancel action, `MissingDocIndex` and
 * `operationId` to `onPressCancel`, if there is one.
 */
import { StyleSheet, Text } from 'react-native';
import { text } from '../../../core/theme/texts';
import { rowActions } from '../../../core/uploads/records';
import { ProgressRow } from '../rows/ProgressRow';
import type { RowProps } from './FolderListItem';

/** A file in progress on a `MissingDocCard`. */
export const ProgessBar = ({ value, file, onPressCancel }: RowProps & { value: number }) => (
  <ProgressRow
    file={file}
    value={value}
    title={file.name}
    onCancel={() =>
      onPressCancel?.(file.name, rowActions.cancel, file.MissingDocIndex, file.operationId)
    }
  >
    <Text style={styles.percentage}>{value}%</Text>
  </ProgressRow>
);

const styles = StyleSheet.create({
  percentage: {
    alignSelf: 'center',
    ...text.remark,
  },
});
