import { use, useEffect, useState } from 'react';
import { readText, saveItem } from '../../core/storage/storage';
import { ScreensCovered } from '../layer/LayerHost';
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
  const isCovered = use(ScreensCovered);
  const { canStart, start } = useTourGuide(() => {
    setSeen(true);
    void saveItem(tourguide[key], tourguide.seen);
    onEnd?.();
  });

  useEffect(() => {
    if (!canStart) return;
    let isLeft = false;
    readText(tourguide[key])
      // Better no tour than one at every visit.
      .catch(() => tourguide.seen)
      .then((seen) => isLeft || setSeen(Boolean(seen)));
    return () => {
      isLeft = true;
    };
  }, [canStart, key]);

  // A pop-up would hide what the tour points at: it waits for the member's answer.
  const isDue = isSeen === false && !isCovered;
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => start(1), startDelay);
    return () => clearTimeout(timer);
  }, [isDue, start]);

  return isSeen;
}
