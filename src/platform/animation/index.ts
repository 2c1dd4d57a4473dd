import { Platform } from 'react-native';

/** For `Animated`: phones move views without waiting for the app's code, browsers can't. */
export const useNativeDriver = Platform.OS !== 'web';
