/*
 * Draws a file's icon, name and date as one pressable area, with its size and the cross beside it.
 * A press waits briefly and then hands the file's `uri` to `downloadFileDirectly`. The cross lies
 * outside that area, so removing a file does not open it too.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FileIcon } from '../../../assets/icons/FileIcon';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale, windowDimensions } from '../../../core/theme/windowDimensions';
import type { UploadFileItem } from '../../../core/uploads/records';
import { Divider } from '../../basics/Divider';
import { readableName } from '../../basics/shortNames';
import { Touchable } from '../../buttons/Touchable';
import { partIds } from '../../partIds';
import { downloadFileDirectly } from '../downloadFileDirectly';
import { RemoveButton } from './RemoveButton';

type Props = {
  /**
   * Only what is drawn or opened, so files that have no upload state can be shown as well.
   */
  file: Pick<UploadFileItem, 'name' | 'date' | 'size' | 'uri'>;
  nameColor: string;
  /** Draws the cross. */
  onRemove?: () => void;
  /**
   * Leaves out the whole end of the row, hence also the cross, even if `onRemove` is given. The
   * name may then be wider.
   */
  noSize?: boolean;
  testID?: string;
};

/** Lets the press be seen before the viewer covers it. */
const delay = 100;

/** An uploaded file. A press opens it. */
export function FileRow({ file, nameColor, onRemove, noSize, testID }: Props) {
  // The parts of the row get their identifiers from the one `testID`, each with its own ending.
  const idOf = partIds(testID);
  // The name is written in its readable form, while `RemoveButton` gets the name as it is stored.
  // Without `onRemove` the size stands alone at the end.
  return (
    <>
      <View style={styles.row}>
        <Touchable
          onPress={() => setTimeout(() => downloadFileDirectly(file.uri), delay)}
          style={styles.file}
          testID={idOf('_show_file')}
        >
          <View style={styles.picture}>
            <FileIcon width={scale(22)} height={scale(22)} />
          </View>
          <View style={[styles.texts, !noSize && styles.besideSize]}>
            <Text style={[styles.name, { color: nameColor }]} testID={idOf('_file_name')}>
              {readableName(file.name)}
            </Text>
            <Text style={styles.date} testID={idOf('_file_date')}>
              {file.date}
            </Text>
          </View>
        </Touchable>
        {!noSize && (
          <View style={styles.end}>
            <Text style={styles.size} testID={idOf('_file_size')}>
              {translate('pec_missing_docs_file_sizes', file.size)}
            </Text>
            {onRemove && (
              <RemoveButton fileName={file.name} onPress={onRemove} testID={idOf('_file_delete')} />
            )}
          </View>
        )}
      </View>
      <Divider height={1} color={color.gallery} />
    </>
  );
}

/**
 * `flexShrink` on both the pressable area and its texts lets a long name give way inside the row.
 * Beside a size the texts are also held to 40 % of the window, 160 of 400, which leaves room for
 * the size and the cross.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(8),
    paddingVertical: scale(10),
  },
  file: { flexDirection: 'row', alignItems: 'center', gap: scale(10), flexShrink: 1 },
  picture: {
    width: scale(40),
    height: scale(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(8),
    backgroundColor: color.wildSand,
  },
  texts: { flexShrink: 1, gap: scale(2) },
  besideSize: { maxWidth: windowDimensions.width * 0.4 },
  name: { ...font.medium, fontSize: scale(14) },
  date: { ...font.medium, fontSize: scale(12), color: color.flushOrange },
  end: { flexDirection: 'row', alignItems: 'center', gap: scale(10) },
  size: text.remark,
});
