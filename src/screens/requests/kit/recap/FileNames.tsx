/*
 * Prints a document's title and, below it, one line for each file, with the number counted from 1.
 * The test id function gets the position counted from 0, so the line "2." asks for `file(1)`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import type { UploadFileItem } from '../../../../core/uploads/records';
import { readableName } from '../../../../ui/basics/shortNames';

type Props = {
  title: string;
  /**
   * Only these two fields are read, so smaller objects than a full upload record will do. `key`
   * identifies the line and must differ within the list; names may repeat.
   */
  files: Pick<UploadFileItem, 'key' | 'name'>[];
  testIDs?: { title?: string; file?: (position: number) => string };
};

/** The files of a document in a `RecapSheet`, numbered. */
export const FileNames = ({ title, files, testIDs }: Props) => (
  <View style={styles.document}>
    <Text style={styles.title} testID={testIDs?.title}>
      {title}
    </Text>
    {files.map(({ key, name }, position) => (
      <Text key={key} style={styles.name} testID={testIDs?.file?.(position)}>
        {position + 1}. {readableName(name)}
      </Text>
    ))}
  </View>
);

/**
 * The gap parts the title from the first name as well as the names from each other.
 */
const styles = StyleSheet.create({
  document: { gap: scale(4) },
  title: text.caption,
  name: { ...font.semiBold, fontSize: scale(14), color: color.mineShaft },
});
