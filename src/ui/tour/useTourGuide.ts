import { use, useEffect, useRef } from 'react';
import { TourContext } from './TourContext';

/** The tour of the screen around it. `onStop` runs when the member has come to its end. */
export function useTourGuide(onStop: () => void) {
  const { canStart, start, onStop: listen } = use(TourContext);
  const latest = useRef(onStop);
  latest.current = onStop;
  useEffect(() => listen(() => latest.current()), [listen]);
  return { canStart, start };
}
