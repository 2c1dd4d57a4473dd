/*
 * Registers listeners in the shared lists and lets a press of the phone's button reach the one
 * that ranks highest there.
 */
import { BackHandler } from 'react-native';
import { remember, tellBack } from './listeners';
import type { ListenToBackButton } from './types';

export { backStep } from './listeners';

export const listenToBackButton: ListenToBackButton = (onBack, place) => {
  if (place === 'page') return () => undefined;
  const forget = remember(onBack, place);
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    tellBack();
    // True ends the press here: handlers added earlier don't run, so several subscriptions still
    // make one call of `tellBack`.
    return true;
  });
  return () => {
    forget();
    subscription.remove();
  };
};
