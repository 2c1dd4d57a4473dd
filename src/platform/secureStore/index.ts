import * as SecureStorage from 'expo-secure-store';
import { inOneEntry } from './inOneEntry';
import { inOrder } from './inOrder';
import type { SecureStore } from './types';

const options: SecureStorage.SecureStoreOptions = {
  // Messages start the app on a locked iPhone, too: whoever unlocked it last stays logged in.
  keychainAccessible: SecureStorage.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

/** The phone's keychain or keystore. */
export const secureStore: SecureStore = inOrder(
  inOneEntry({
    getItem: (key) => SecureStorage.getItemAsync(key, options),
    setItem: (key, text) => SecureStorage.setItemAsync(key, text, options),
    removeItem: (key) => SecureStorage.deleteItemAsync(key, options),
  }),
);
