import { remember, tellBack, tellPageBack } from './listeners';
import { addStep, onPageBack } from './pageHistory';
import type { ListenToBackButton } from './types';

export { backStep } from './listeners';

/** A browser has no such button: its own Back plays the part, and so does the Escape key. */
onPageBack(tellPageBack);
window.addEventListener(
  'keydown',
  ({ key }) => {
    if (key === 'Escape') tellBack();
  },
  // A field keeps its keys to itself.
  true,
);

export const listenToBackButton: ListenToBackButton = (onBack, place) => {
  const forget = remember(onBack, place);
  const removeStep = onBack && addStep();
  return () => {
    forget();
    removeStep?.();
  };
};
