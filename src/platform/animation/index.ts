/** For `Animated`: phones move views without waiting for the app's code. */
export const useNativeDriver: boolean = true;
