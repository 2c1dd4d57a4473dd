import { useEffect, useState } from 'react';
import { readText, saveItem } from '../../core/storage/storage';
import { tourguide } from './tourguide';
import { useTourGuide } from './useTourGuide';

const startDelay = 500;

/**
 * Leads a member through the screen on his first visit, and tells whether he has seen it all:
 * undefined until that is known. `onEnd` runs once, when he has just come to the end.
 */
export function useFirstTour(
  key: 'amcDashboard' | 'pharmacy' | 'approovedEstablishments',
  onEnd?: () => void,
): boolean | undefined {
  const [isSeen, setSeen] = useState<boolean>();
  const { canStart, start } = useTourGuide(async () => {
    await saveItem(tourguide[key], tourguide.seen);
    setSeen(true);
    onEnd?.();
  });

  useEffect(() => {
    if (!canStart) return;
    let isLeft = false;
    let timer: ReturnType<typeof setTimeout>;
    readText(tourguide[key])
      .catch(() => null)
      .then((seen) => {
        if (isLeft) return;
        setSeen(Boolean(seen));
        if (!seen) timer = setTimeout(() => start(1), startDelay);
      });
    return () => {
      isLeft = true;
      clearTimeout(timer);
    };
  }, [canStart, key, start]);

  return isSeen;
}
