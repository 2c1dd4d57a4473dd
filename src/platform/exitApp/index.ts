import { reloadAppAsync } from 'expo';
import { AppState, BackHandler, Platform } from 'react-native';
import type { ExitApp } from './types';

const startAnew = () => void reloadAppAsync();

export const exitApp: ExitApp = () => {
  // iOS lets no app end itself.
  if (Platform.OS === 'ios') return startAnew();
  // Android only puts the app aside, and would show it again as it was.
  AppState.addEventListener('change', (state) => state === 'active' && startAnew());
  BackHandler.exitApp();
};
