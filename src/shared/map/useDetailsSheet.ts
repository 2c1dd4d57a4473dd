import { type RefObject, use, useEffect, useEffectEvent, useRef } from 'react';
import type { BottomSheetHandle } from '../../ui/bottomSheet/BottomSheet';
import { ScreensCovered } from '../../ui/layer/LayerHost';

/** The map comes to rest first. */
const restTime = 1000;

/**
 * The sheet about a place whose pin was pressed. Whoever has opened something else meanwhile is not
 * disturbed: his choice is forgotten.
 */
export function useDetailsSheet(
  selected: object | null,
  forget: () => void,
): RefObject<BottomSheetHandle | null> {
  const sheet = useRef<BottomSheetHandle>(null);
  const isCovered = use(ScreensCovered);
  const open = useEffectEvent(() => (isCovered ? forget() : sheet.current?.open()));
  useEffect(() => {
    if (!selected) return;
    const timer = setTimeout(() => open(), restTime);
    return () => clearTimeout(timer);
  }, [selected]);
  return sheet;
}
