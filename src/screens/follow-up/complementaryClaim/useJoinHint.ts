import { type RefObject, useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native';
import { readText, saveItem } from '../../../core/storage/storage';
import { tourguide } from '../../../ui/tour/tourguide';
import { firstCardTop } from '../kit/page/FolderPage';

/** Milliseconds in which the page comes to the documents. */
const appearance = 300;

/**
 * Leads the member to the documents asked for, and points at the first "Joindre" each time until he
 * has said "OK".
 */
export function useJoinHint(scroller: RefObject<ScrollViewInstance | null>) {
  const [showInfo, setShowInfo] = useState(false);
  const isOnTheWay = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    showInfo,

    /** Their list stands below the other documents, or has made room for the hint. */
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      if (!isOnTheWay.current && !showInfo) return;
      isOnTheWay.current = false;
      scroller.current?.scrollTo({ y: nativeEvent.layout.y - firstCardTop });
    },

    async point() {
      isOnTheWay.current = true;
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
