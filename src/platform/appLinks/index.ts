import { addEventListener, getInitialURL } from 'expo-linking';
import { Platform } from 'react-native';
import type { OnAppLink } from './types';

let subscription: { remove: () => void } | undefined;

export const onAppLink: OnAppLink = (onLink) => {
  if (Platform.OS === 'android') {
    // The window can be made anew while the app runs.
    subscription?.remove();
    subscription = addEventListener('url', ({ url }) => onLink(url));
  } else {
    getInitialURL().then(
      (link) => link && onLink(link),
      () => undefined,
    );
  }
};
