/*
 * Turns the focus and blur events of the surrounding screen into a value that redraws its reader;
 * outside of a screen it stays true.
 */
import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/** False while another screen lies over the one that draws this. */
export function useIsOnTop(): boolean {
  const screen = use(NavigationContext);
  // Kept the same between draws, or React would unsubscribe and subscribe again at each one.
  const listen = useCallback(
    (onChange: () => void) => {
      const stops = [screen?.addListener('focus', onChange), screen?.addListener('blur', onChange)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [screen],
  );
  return useSyncExternalStore(listen, () => screen?.isFocused() ?? true);
}
