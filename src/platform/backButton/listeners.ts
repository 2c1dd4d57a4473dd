import type { ListenToBackButton, Place } from './types';

/**
 * Screens apart from what lies over them: a screen that waits for its first answer begins to listen
 * after its own spinner does.
 */
const listeners: Record<Place, (() => void)[]> = { page: [], screen: [], layer: [] };

export const remember: ListenToBackButton = (onBack = () => undefined, place) => {
  listeners[place].push(onBack);
  return () => {
    listeners[place].splice(listeners[place].lastIndexOf(onBack), 1);
  };
};

/** The one who hears the button, if it is one of these. */
const last = (...places: Place[]) =>
  places.map((place) => listeners[place].at(-1)).find((onBack) => onBack);

/** What the button does now; undefined where it closes the screen on top, as phones do by themselves. */
export const backStep = () => last('layer', 'screen');
export const tellBack = () => backStep()?.();
export const tellPageBack = () => last('layer', 'screen', 'page')?.();
