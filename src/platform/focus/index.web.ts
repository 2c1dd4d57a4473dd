import type { KeepFocus } from './types';

export const keepFocus: KeepFocus = () => {
  const focused = document.activeElement;
  return () => {
    // Once what covered the element is gone: before, it takes no focus.
    setTimeout(() => {
      const isLost = document.activeElement === document.body;
      if (isLost && focused instanceof HTMLElement) focused.focus({ preventScroll: true });
    });
  };
};
