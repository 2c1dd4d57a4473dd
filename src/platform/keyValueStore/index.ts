import AsyncStorage from '@react-native-async-storage/async-storage';

/** Plain texts that survive restarts. The library covers phones and browsers alike. */
export const keyValueStore: Pick<
  typeof AsyncStorage,
  'getItem' | 'setItem' | 'removeItem' | 'multiRemove' | 'getAllKeys'
> = AsyncStorage;
