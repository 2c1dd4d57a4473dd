import { BackHandler } from 'react-native';
import type { ListenToBackButton } from './types';

export const listenToBackButton: ListenToBackButton = (onBack) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', onBack);
  return () => subscription.remove();
};
