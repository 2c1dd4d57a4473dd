import { useEffect, useState } from 'react';
import { readText, saveItem } from '../../../../core/storage/storage';
import { tourguide } from '../../../../ui/tour/tourguide';

/** Milliseconds after the menu has opened. */
const appearance = 500;
const end = 5000;

/** Points at the way to the profile, once in the life of the app. */
export function useProfileHint() {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const point = (seen: string | null) => {
      if (seen) return;
      // Both run to their end though the menu closes: the hint has had its time.
      setTimeout(() => setShown(true), appearance);
      setTimeout(() => {
        setShown(false);
        void saveItem(tourguide.sideMenu, tourguide.seen);
      }, end);
    };
    readText(tourguide.sideMenu).then(point, () => undefined);
  }, []);
  return { isShown, hide: () => setShown(false) };
}
