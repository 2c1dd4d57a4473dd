import { reachOf } from './reach';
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
  <Touchable {...area} style={reachOf(13)} accessibilityRole={role} aria-checked={isChecked}>
    <TickMark role={role} isChecked={isChecked} />
  </Touchable>
);
