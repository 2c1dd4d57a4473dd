import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';

type Props = { isCovered: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Keeps screen readers, and a browser's keyboard, out of what is covered. */
export function Covered({ isCovered, style, children }: Props) {
  const reach = { inert: isCovered } as ViewProps;
  return (
    <View
      {...reach}
      style={style}
      aria-hidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    >
      {children}
    </View>
  );
}
