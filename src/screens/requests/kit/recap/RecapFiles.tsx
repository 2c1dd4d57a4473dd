/*
 * Turns document slots into a list of views, each with the document's `motif` over its files, and
 * leaves out slots without files. Keys are made from the whole list before the filter runs, so
 * they do not depend on which slots are filled. No view wraps the list, so the parent's gap falls
 * between documents.
 */
import { StyleSheet, Text, View } from 'react-native';
import { text } from '../../../../core/theme/texts';
import type { DocumentSlot } from '../../../../core/uploads/records';
import { LHFolderItem } from '../../../../ui/documents/uploadCard/LHFolderItem';
import { keyed } from '../../../../ui/keyed';

type Props = {
  slots: DocumentSlot[];
  /**
   * Plain strings, so all documents share the one id and all files the other.
   */
  testIDs?: { motif?: string; file?: string };
};

/** The documents that have files. A press opens a file. */
export const RecapFiles = ({ slots, testIDs }: Props) =>
  keyed(slots, ({ code }) => code)
    .filter(([, { files }]) => files.length > 0)
    .map(([key, { motif, files }]) => (
      <View key={key}>
        <Text style={styles.motif} testID={testIDs?.motif}>
          {motif}
        </Text>
        {files.map((file) => (
          <LHFolderItem
            key={file.key}
            file={file}
            isEditing
            noSize
            accessibilityLabel={testIDs?.file}
          />
        ))}
      </View>
    ));

const styles = StyleSheet.create({
  motif: text.caption,
});
