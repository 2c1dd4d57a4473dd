import type { FocusTitle, KeepFocus } from './types';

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

export const focusTitle: FocusTitle = (title) => {
  const element = title as unknown as HTMLElement;
  if (!element.closest('[role$=dialog]')?.contains(document.activeElement)) {
    element.tabIndex = -1;
    element.style.outline = 'none';
    element.focus({ preventScroll: true });
  }
  return () => undefined;
};
