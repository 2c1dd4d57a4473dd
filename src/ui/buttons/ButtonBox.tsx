import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { BorderType } from '../basics/bordersTypes';
import type { Identified } from '../partIds';
import { FadingTouchable } from './FadingTouchable';

type BoxProps = Identified & {
  onPress?: () => void;
  backgroundColor?: string;
  borderColor?: string;
  borderType?: BorderType;
};

/** What the owner of any button says of it. Its colours tell whether its action can run. */
export type ButtonProps = BoxProps & { title?: string; titleColor?: string };

/** A button without its content. */
export function ButtonBox(props: BoxProps & { style: StyleProp<ViewStyle>; children: ReactNode }) {
  const { backgroundColor, borderColor, borderType: borderStyle = 'solid' } = props;
  return (
    <FadingTouchable
      onPress={props.onPress}
      style={[props.style, { backgroundColor, borderColor, borderStyle }]}
      testID={props.accessibilityLabel}
    >
      {props.children}
    </FadingTouchable>
  );
}
