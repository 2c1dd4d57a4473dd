/**
 * The two mobile systems, each value typed as its own literal.
 */
export const platforms = {
  android: 'android',
  ios: 'ios',
} as const;
