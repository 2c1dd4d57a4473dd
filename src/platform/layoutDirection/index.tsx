import { useEffect } from 'react';
import { I18nManager, View } from 'react-native';
import type { Directed as DirectedType, LayoutDirection as Type } from './types';

export const Directed: DirectedType = ({ direction, fills, children }) => (
  <View style={{ flex: fills ? 1 : undefined, direction }}>{children}</View>
);

export const LayoutDirection: Type = ({ direction, children }) => {
  useEffect(() => {
    // For dialogs and other windows of the system; a phone takes this up at the next start.
    I18nManager.allowRTL(direction === 'rtl');
    I18nManager.forceRTL(direction === 'rtl');
  }, [direction]);
  return (
    <Directed direction={direction} fills>
      {children}
    </Directed>
  );
};
