/*
 * Draws the row of a file that is still being sent: ProgressRow gets the value, and the percentage
 * is its child text. The text starts at the row's start edge and moves by a share of farthest,
 * which is worked out once, when the module loads. With a window 400 wide, farthest is 268, so a
 * value of 50 gives a start margin of 134. Cancelling hands onPressCancel the file's name, the
 * cancel action, its MissingDocIndex and addedNow.
 */
import { StyleSheet, Text } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale, windowDimensions } from '../../../core/theme/windowDimensions';
import { rowActions } from '../../../core/uploads/records';
import { partIds } from '../../partIds';
import { ProgressRow } from '../rows/ProgressRow';
import { addedNow, type LHRowProps } from './LHFolderItem';

/** A file on its way, on a card or alone. */
export const LHProgessBar = ({
  value,
  file,
  onPressCancel,
  accessibilityLabel,
}: LHRowProps & { value: number }) => (
  <ProgressRow
    file={file}
    value={value}
    title={translate('create-amc-third-step-file-name', file.name)}
    thickness={scale(9)}
    onCancel={() => onPressCancel?.(file.name, rowActions.cancel, file.MissingDocIndex, addedNow)}
    testID={accessibilityLabel}
  >
    <Text
      style={[styles.percentage, { marginStart: (farthest * value) / 100 }]}
      testID={partIds(accessibilityLabel)('_progress_value')}
    >
      {value}%
    </Text>
  </ProgressRow>
);

/** The percentage stands under the end of the bar. */
const farthest = windowDimensions.width * 0.67;

/**
 * With alignSelf at the start the text is only as wide as its content, so marginStart alone
 * decides where it stands.
 */
const styles = StyleSheet.create({
  percentage: {
    alignSelf: 'flex-start',
    ...font.medium,
    fontSize: scale(11),
    color: color.forestGreen,
  },
});
