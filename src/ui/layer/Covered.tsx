import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { Settling } from './Settling';

type Props = { isCovered: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/**
 * Keeps touches, screen readers and a browser's keyboard out of what is covered, and hurried fingers
 * out of what has just come to light.
 */
export function Covered({ isCovered, style, children }: Props) {
  const reach = { inert: isCovered } as ViewProps;
  return (
    <View
      {...reach}
      style={style}
      aria-hidden={isCovered}
      pointerEvents={isCovered ? 'none' : 'auto'}
      // A phone would leave out a view that only lays out, and put all that it holds elsewhere each
      // time that it is covered.
      collapsable={false}
    >
      {children}
      {!isCovered && <Settling />}
    </View>
  );
}
