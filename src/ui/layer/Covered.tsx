import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { useRefusedPresses } from '../../platform/focus';
import { Settling } from './Settling';

type Props = { isCovered: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/**
 * Keeps touches, screen readers and keyboards out of what is covered or on its way out, and hurried
 * fingers out of what has just come to light.
 */
export function Covered({ isCovered, style, children }: Props) {
  const reach = { inert: isCovered } as ViewProps;
  const refused = useRefusedPresses(isCovered);
  return (
    <View
      {...reach}
      {...refused}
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
