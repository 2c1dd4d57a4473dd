export type Device = {
  system: 'android' | 'ios';
  brand: string;
  model: string;
  /** Version name of the installed app. */
  appVersion: string;
  /** Language and region, such as "fr-MA". */
  locale: string;
  /** Stays the same when the app starts again. */
  uniqueId(): Promise<string>;
};
