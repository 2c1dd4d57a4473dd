import type { ComponentType, ReactNode } from 'react';

/** A web page that fills what it stands in. Only http and https load, and it sees nothing of the app. */
export type WebPage = ComponentType<{
  uri: string;
  /** After each page that has loaded, or has failed to. */
  onLoaded: () => void;
  /** Asked for each link that is followed: those open in another app, and the page stays. */
  opensOutside: (url: string) => boolean;
  /** Takes the place of a page that a phone can't load. Browsers have their own. */
  failure: ReactNode;
}>;
