/*
 * Draws the status icons side by side to compare them by eye: a block for the chosen look, one for
 * the other look, and a last row of small icons. Each block crosses three folders with five marks,
 * so 30 StatusIcon drawings come before the larger AMC icons.
 */
import { StyleSheet, View } from 'react-native';
import {
  AllAmcIcon,
  DepositedAmcIcon,
  InprogressAmcIcon,
  ReimbursedAmcIcon,
  RejectedAmcIcon,
} from '../assets/status/AmcIcons';
import { StatusIcon } from '../assets/status/StatusIcon';
import { color } from '../core/theme/color';

const large = { width: 52, height: 44 };
/**
 * Spread into an icon, this passes the small flag along with the sizes.
 */
const small = { width: 26, height: 26, small: true };
/**
 * The first entry stands for a folder without a mark. Its key becomes '', which no other mark
 * uses.
 */
const marks = [undefined, 'done', 'inProgress', 'rejected', 'canceled'] as const;

/** The drawings of the statuses, chosen and not. */
export default function Status() {
  // The block that is not chosen stands on green; for the chosen one the style is false, which
  // React Native ignores.
  return (
    <>
      {([true, false] as const).map((isSelected) => (
        <View key={String(isSelected)} style={!isSelected && styles.green}>
          {(['claim', 'quote', 'approval'] as const).map((folder) => (
            <View key={folder} style={styles.row}>
              {marks.map((mark) => (
                <StatusIcon key={mark ?? ''} {...{ folder, mark, isSelected }} size={48} />
              ))}
            </View>
          ))}
          <View style={styles.row}>
            <AllAmcIcon {...large} color={isSelected ? color.flushOrange : undefined} />
            <DepositedAmcIcon {...large} disbaled={!isSelected} hasDot />
            <InprogressAmcIcon {...large} color={isSelected ? color.flushOrange : undefined} />
            <ReimbursedAmcIcon {...large} disbaled={!isSelected} />
            <RejectedAmcIcon {...large} disbaled={!isSelected} />
          </View>
        </View>
      ))}
      <View style={styles.row}>
        <DepositedAmcIcon {...small} />
        <InprogressAmcIcon {...small} />
        <ReimbursedAmcIcon {...small} />
        <RejectedAmcIcon {...small} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  green: { backgroundColor: color.forestGreen },
  row: { flexDirection: 'row', gap: 16, padding: 8 },
});
