import { useEffect, useRef, useState } from 'react';
import { readText, saveItem } from '../../../../core/storage/storage';
import { tourguide } from '../../../../ui/tour/tourguide';

/** Milliseconds in which the page comes to the documents. */
const appearance = 300;

/** Points at the first "Joindre" each time that the member is led there, until he has said "OK". */
export function useJoinHint() {
  const [showInfo, setShowInfo] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    showInfo,

    async point() {
      // Better no hint than one at every visit.
      const seen = await readText(tourguide.missedDocsAddButton).catch(() => tourguide.seen);
      if (!seen) timer.current = setTimeout(() => setShowInfo(true), appearance);
    },

    hideTooltip() {
      setShowInfo(false);
      void saveItem(tourguide.missedDocsAddButton, tourguide.seen);
    },
  };
}
