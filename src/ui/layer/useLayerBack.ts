import { useEffectEvent, useLayoutEffect } from 'react';
import { listenToBackButton } from '../../platform/backButton';
import { useIsOnTop } from './useIsOnTop';

/** Gives what lies over the screens the phone's back button for as long as it shows. */
export function useLayerBack(onBack?: () => void, isShown = true): void {
  const goBack = useEffectEvent(() => onBack?.());
  const hears = useIsOnTop() && isShown;
  const acts = onBack !== undefined;
  // From its first moment: later, the screen below would take a quick press.
  useLayoutEffect(() => {
    if (hears) return listenToBackButton(acts ? () => goBack() : undefined, 'layer');
  }, [hears, acts]);
}
