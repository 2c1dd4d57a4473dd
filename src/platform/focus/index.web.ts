import { useEffect, useLayoutEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import type {
  FocusTitle,
  KeepFocus,
  ListenToOtherHands,
  UsePressingKeys,
  UseRefusedPresses,
} from './types';

const pressingKey = /^(Enter| )$/;

/** What the space bar presses, by the habits of browsers. */
const pressedBySpace = /^(switch|checkbox|radio|tab)$/;

export const usePressingKeys: UsePressingKeys = () => {
  useEffect(() => {
    const press = (event: KeyboardEvent) => {
      const { key, target, defaultPrevented } = event;
      if (key !== ' ' || defaultPrevented || !(target instanceof HTMLElement)) return;
      if (!pressedBySpace.test(target.role ?? '')) return;
      // It would scroll the page.
      event.preventDefault();
      if (!event.repeat) target.click();
    };
    // To a browser, a link without an address is text.
    const pressLink = (event: KeyboardEvent) => {
      const { key, target } = event;
      if (!pressingKey.test(key) || !(target instanceof HTMLElement)) return;
      if (target.role !== 'link' || target instanceof HTMLAnchorElement) return;
      event.preventDefault();
      if (!event.repeat) target.click();
    };
    // A browser would press a button again and again, and then whatever takes its place.
    const pressOnce = (event: KeyboardEvent) => {
      const isTyping = event.target instanceof HTMLTextAreaElement;
      if (event.key === 'Enter' && event.repeat && !isTyping) event.preventDefault();
    };
    window.addEventListener('keydown', press);
    window.addEventListener('keydown', pressLink, true);
    window.addEventListener('keydown', pressOnce, true);
    return () => {
      window.removeEventListener('keydown', press);
      window.removeEventListener('keydown', pressLink, true);
      window.removeEventListener('keydown', pressOnce, true);
    };
  }, []);
};

export const useRefusedPresses: UseRefusedPresses = (isRefusing) => {
  const ref = useRef<HostInstance>(null);
  useLayoutEffect(() => {
    if (!isRefusing) return;
    const view = ref.current as unknown as HTMLElement;
    const listening = new AbortController();
    // What is inert keeps the keyboard's focus until the next frame.
    const refuse = (event: Event) => {
      if (event instanceof KeyboardEvent && !pressingKey.test(event.key)) return;
      event.preventDefault();
      event.stopPropagation();
    };
    for (const press of ['keydown', 'click']) {
      view.addEventListener(press, refuse, { capture: true, signal: listening.signal });
    }
    return () => listening.abort();
  }, [isRefusing]);
  return { ref };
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
  const use = (event: Event) => {
    // That one closes what is open.
    if (!(event instanceof KeyboardEvent && event.key === 'Escape')) onUse();
  };
  for (const hand of ['keydown', 'wheel']) {
    element.addEventListener(hand, use, { passive: true, signal: listening.signal });
  }
  element.addEventListener('scroll', putBack, { capture: true, signal: listening.signal });
  return () => listening.abort();
};
