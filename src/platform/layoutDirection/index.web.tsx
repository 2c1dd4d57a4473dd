import { useLayoutEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import type { LayoutDirection as Type } from './types';

export const LayoutDirection: Type = ({ direction, children }) => {
  useLayoutEffect(() => {
    // Pop-ups are drawn beside the app's root element.
    document.documentElement.dir = direction;
  }, [direction]);
  const inDirection = { style: { flex: 1 }, dir: direction } as ViewProps;
  return <View {...inDirection}>{children}</View>;
};
