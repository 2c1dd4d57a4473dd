import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { BorderType } from '../basics/bordersTypes';
import type { Identified } from '../partIds';
import { FadingTouchable } from './FadingTouchable';

type BoxProps = Identified & {
  /** Read out where the title alone does not say what the button is for. */
  'aria-label'?: string;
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
      accessibilityLabel={props['aria-label']}
      testID={props.accessibilityLabel}
    >
      {props.children}
    </FadingTouchable>
  );
}
