import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** Keeps an iPhone's swipe from closing a screen that has to be left by a road of its own. */
export function useSwipeBack(isAllowed: boolean): void {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    // Undefined leaves it to the phone: others have no such swipe.
    navigation.setOptions({ gestureEnabled: isAllowed ? undefined : false });
  }, [navigation, isAllowed]);
}
