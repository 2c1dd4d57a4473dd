import { useEffect } from 'react';
import { I18nManager, View } from 'react-native';
import type { LayoutDirection as Type } from './types';

export const LayoutDirection: Type = ({ direction, children }) => {
  useEffect(() => {
    // For dialogs and other windows of the system; a phone takes this up at the next start.
    I18nManager.allowRTL(direction === 'rtl');
    I18nManager.forceRTL(direction === 'rtl');
  }, [direction]);
  return <View style={{ flex: 1, direction }}>{children}</View>;
};
