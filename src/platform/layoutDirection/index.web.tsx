import { useLayoutEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { Directed as DirectedType, LayoutDirection as Type } from './types';

export const Directed: DirectedType = ({ direction, fills, children }) => {
  const inDirection = { style: fills && styles.window, dir: direction } as ViewProps;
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

const styles = StyleSheet.create({
  // A phone's browser zooms out of a page that a screen makes wider as it slides in.
  window: { flex: 1, overflow: 'hidden' },
});
