/**
 * Tells of the links that open the app: on Android of those that come while it runs, for as long
 * as it runs; elsewhere of the one that it was opened with.
 */
export type OnAppLink = (onLink: (link: string) => void) => void;
