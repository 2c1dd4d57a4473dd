import { I18nManager } from 'react-native';
import type { SetLayoutDirection } from './types';

/** A phone takes this up at the next start; until then the root view's direction rules. */
export const setLayoutDirection: SetLayoutDirection = (direction) => {
  I18nManager.allowRTL(direction === 'rtl');
  I18nManager.forceRTL(direction === 'rtl');
};
