import { useLayoutEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import type { Directed as DirectedType, LayoutDirection as Type } from './types';

export const Directed: DirectedType = ({ direction, fills, children }) => {
  const inDirection = { style: { flex: fills ? 1 : undefined }, dir: direction } as ViewProps;
  return <View {...inDirection}>{children}</View>;
};

export const LayoutDirection: Type = ({ direction, children }) => {
  useLayoutEffect(() => {
    // Pop-ups are drawn beside the app's root element.
    document.documentElement.dir = direction;
  }, [direction]);
  return (
    <Directed direction={direction} fills>
      {children}
    </Directed>
  );
};
