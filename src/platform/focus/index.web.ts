import { useEffect } from 'react';
import type { FocusTitle, KeepFocus, ListenToOtherHands, UseSpaceBar } from './types';

/** What the space bar presses, by the habits of browsers. */
const pressedBySpace = /^(switch|checkbox|radio|tab)$/;

export const useSpaceBar: UseSpaceBar = () => {
  useEffect(() => {
    const press = (event: KeyboardEvent) => {
      const { key, target, defaultPrevented } = event;
      if (key !== ' ' || defaultPrevented || !(target instanceof HTMLElement)) return;
      if (!pressedBySpace.test(target.role ?? '')) return;
      // It would scroll the page.
      event.preventDefault();
      if (!event.repeat) target.click();
    };
    window.addEventListener('keydown', press);
    return () => window.removeEventListener('keydown', press);
  }, []);
};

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
  const focus = () => {
    if (element.closest('[role$=dialog]')?.contains(document.activeElement)) return;
    // By itself only a field takes it.
    if (element.tabIndex < 0) element.tabIndex = -1;
    element.style.outline = 'none';
    element.focus({ preventScroll: true });
  };
  if (!element.closest('[inert]')) {
    focus();
    return () => undefined;
  }
  // The spinner that it has waited for is about to go: before, it takes no focus.
  const timer = setTimeout(focus);
  return () => clearTimeout(timer);
};

/** To show what takes the focus, a browser moves even what nobody can scroll, and leaves it there. */
function putBack({ target }: Event) {
  if (!(target instanceof HTMLElement)) return;
  if (getComputedStyle(target).overflowY === 'hidden') target.scrollTop = 0;
}

export const listenToOtherHands: ListenToOtherHands = (view, onUse) => {
  const element = view as unknown as HTMLElement;
  const listening = new AbortController();
  for (const use of ['keydown', 'wheel']) {
    element.addEventListener(use, onUse, { passive: true, signal: listening.signal });
  }
  element.addEventListener('scroll', putBack, { capture: true, signal: listening.signal });
  return () => listening.abort();
};
