import { remember, tellBack } from './listeners';
import type { ListenToBackButton } from './types';

/** A browser has no such button: the Escape key plays its part. */
window.addEventListener('keydown', ({ key }) => {
  if (key === 'Escape') tellBack();
});

export const listenToBackButton: ListenToBackButton = remember;
