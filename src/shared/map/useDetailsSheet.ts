import { type RefObject, use, useEffect, useEffectEvent, useRef } from 'react';
import type { Requests } from '../../core/requests/useRequests';
import type { BottomSheetHandle } from '../../ui/bottomSheet/BottomSheet';
import { ScreensCovered } from '../../ui/layer/LayerHost';

/** The map comes to rest first. */
const restTime = 1000;

/**
 * The sheet about a place that was chosen on the map or in a list. Whoever opens something else
 * meanwhile or starts another request for "search" is not disturbed: his choice is forgotten.
 */
export function useDetailsSheet(
  { pending }: Pick<Requests, 'pending'>,
  selected: object | null,
  forget: () => void,
): RefObject<BottomSheetHandle | null> {
  const sheet = useRef<BottomSheetHandle>(null);
  const isCovered = use(ScreensCovered);
  const isSearching = pending.has('search');
  const drop = useEffectEvent(forget);
  const open = useEffectEvent(() => (isCovered ? forget() : sheet.current?.open()));
  useEffect(() => {
    if (!selected) return;
    if (isSearching) return drop();
    const timer = setTimeout(() => open(), restTime);
    return () => clearTimeout(timer);
  }, [selected, isSearching]);
  return sheet;
}
