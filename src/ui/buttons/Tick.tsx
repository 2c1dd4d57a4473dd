import { StyleSheet } from 'react-native';
import { TickMark, type TickMarkProps } from './TickMark';
import { Touchable } from './Touchable';

type Props = TickMarkProps & {
  onPress?: () => void;
  /** Read out: the mark has no text of its own. */
  accessibilityLabel: string;
  testID?: string;
};

/** A small mark to tick. Its owner keeps the state. */
export const Tick = ({ role, isChecked, ...area }: Props) => (
  <Touchable {...area} style={styles.area} accessibilityRole={role} aria-checked={isChecked}>
    <TickMark role={role} isChecked={isChecked} />
  </Touchable>
);

/** A finger needs more room than the mark. */
const reach = 13;

const styles = StyleSheet.create({ area: { padding: reach, margin: -reach } });
