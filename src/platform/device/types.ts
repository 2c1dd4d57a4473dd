export type Device = {
  system: 'android' | 'ios';
  brand: string;
  model: string;
  /** Version of the operating system. */
  systemVersion: string;
  /** Identifier of the installed app's package, and its version name. */
  bundleId: string;
  appVersion: string;
  /** Language and region, such as "fr-MA". */
  locale: string;
  /** Stays the same when the app starts again. */
  uniqueId(): Promise<string>;
};
