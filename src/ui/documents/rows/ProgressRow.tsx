/*
 * Shows a file's name, a bar and a cross that calls `onCancel`. Below the threshold the bar is
 * filled in proportion to `value`, with the children under it; from the threshold on,
 * `AnimatedProgressBar` takes the place of both. The row holds no state, so the phase follows from
 * `value` at each render.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import type { UploadFileItem } from '../../../core/uploads/records';
import { Divider } from '../../basics/Divider';
import { readableName } from '../../basics/shortNames';
import { partIds } from '../../partIds';
import { AnimatedProgressBar } from './AnimatedProgressBar';
import { RemoveButton } from './RemoveButton';
import { trackLength, trackStyles } from './track';

type Props = {
  testID?: string;
  /**
   * Just its name is used, for the spoken labels of the bar and the cross; what is written is
   * `title`.
   */
  file: UploadFileItem;
  /** Percentage that has been sent. */
  value: number;
  title: string;
  /**
   * Replaces the height of the track. The fill follows, as its own height is 100 %.
   */
  thickness?: number;
  /** How the percentage is written under the bar. */
  children: ReactNode;
  /**
   * Can be pressed in both phases, also once the bar no longer shows a percentage.
   */
  onCancel: () => void;
};

/** From here on the servers are at work on the file, and nobody knows for how long. */
const processing = 80;

/** A file on its way to the servers, or being deleted there. */
export function ProgressRow(props: Props) {
  const { file, value, title, thickness, children, onCancel, testID } = props;
  const idOf = partIds(testID);
  // On a track of 280, a value of 25 fills 280 * 25 / 100 = 70. At 79 the percentage is still
  // shown; at exactly 80 the running segment replaces it, and the children are no longer drawn.
  return (
    <>
      <View style={styles.row}>
        <Text style={styles.name} testID={idOf('_file_name')}>
          {readableName(title)}
        </Text>
        <View style={styles.line}>
          {value < processing ? (
            <View style={styles.progress}>
              <View
                role="progressbar"
                aria-valuemin={0}
                aria-valuemax={100}
                aria-valuenow={value}
                style={[trackStyles.track, thickness !== undefined && { height: thickness }]}
                accessibilityLabel={file.name}
                testID={idOf('_progress_view')}
              >
                <View style={[trackStyles.fill, { width: (trackLength * value) / 100 }]} />
              </View>
              {children}
            </View>
          ) : (
            <AnimatedProgressBar />
          )}
          <RemoveButton fileName={file.name} onPress={onCancel} testID={idOf('_cancel_button')} />
        </View>
      </View>
      <Divider height={1} color={color.gallery} />
    </>
  );
}

/**
 * The name takes only the width it needs, up to the whole row, where it wraps.
 */
const styles = StyleSheet.create({
  row: { gap: scale(8), paddingVertical: scale(10) },
  name: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    ...text.detail,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  progress: { gap: scale(4) },
});
