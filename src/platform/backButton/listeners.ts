import type { ListenToBackButton } from './types';

/**
 * Screens apart from what lies over them: a screen that waits for its first answer begins to listen
 * after its own spinner does.
 */
const listeners: Record<'screen' | 'layer', (() => void)[]> = { screen: [], layer: [] };

export const remember: ListenToBackButton = (onBack, place) => {
  listeners[place].push(onBack);
  return () => {
    listeners[place].splice(listeners[place].lastIndexOf(onBack), 1);
  };
};

export const tellBack = () => (listeners.layer.at(-1) ?? listeners.screen.at(-1))?.();
