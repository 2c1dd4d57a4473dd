import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { scale } from '../../core/theme/windowDimensions';
import type { Identified } from '../partIds';
import { TickMark } from './TickMark';
import { Touchable } from './Touchable';

type Props = Identified & {
  isChecked?: boolean;
  onChange?: () => void;
  /** What it chooses, pressed with the mark as one. */
  children: ReactNode;
  /** Puts the mark behind it. */
  isMarkLast?: boolean;
  markTestID?: string;
  style?: StyleProp<ViewStyle>;
};

/** One option of a choice, with its round mark. Its owner keeps the state. */
export function CheckBox({ isChecked = false, isMarkLast, children, ...props }: Props) {
  const mark = <TickMark role="radio" isChecked={isChecked} testID={props.markTestID} />;
  return (
    <Touchable
      onPress={props.onChange}
      style={[styles.option, props.style]}
      accessibilityRole="radio"
      aria-checked={isChecked}
      testID={props.accessibilityLabel}
    >
      {!isMarkLast && mark}
      {children}
      {isMarkLast && mark}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: scale(8), minHeight: 44 },
});
