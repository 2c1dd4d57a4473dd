import { useSyncExternalStore } from 'react';
import { i18n, isRTL } from './i18n';

/** The side that the app reads from; draws again when the language changes. */
export const useDirection = () =>
  useSyncExternalStore(i18n.onChange, () => (isRTL() ? 'rtl' : 'ltr'));
