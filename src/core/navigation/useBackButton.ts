import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { listenToBackButton } from '../../platform/backButton';

/** Gives a screen the phone's back button while it is the one on top. */
export function useBackButton(onBack: () => void): void {
  const latest = useRef(onBack);
  latest.current = onBack;
  useFocusEffect(useCallback(() => listenToBackButton(() => latest.current(), 'screen'), []));
}
