import type { ListenToBackButton } from './types';

const listeners: (() => boolean)[] = [];

/** A browser has no such button: the Escape key plays its part. */
function onKeyDown(event: KeyboardEvent): void {
  if (event.key === 'Escape') [...listeners].reverse().some((onBack) => onBack());
}

export const listenToBackButton: ListenToBackButton = (onBack) => {
  if (listeners.length === 0) window.addEventListener('keydown', onKeyDown);
  listeners.push(onBack);
  return () => {
    listeners.splice(listeners.lastIndexOf(onBack), 1);
    if (listeners.length === 0) window.removeEventListener('keydown', onKeyDown);
  };
};
