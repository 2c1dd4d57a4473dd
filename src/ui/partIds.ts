/** Widgets whose parts can be told apart by whoever steers the app from outside. */
export type Identified = {
  /** Identifies the widget for interface automation, and with suffixes its parts. Never read out. */
  accessibilityLabel?: string;
};

/** Gives the parts of a widget their identifiers; none when the widget has none. */
export const partIds = (id?: string) => (suffix: string) => id && id + suffix;
