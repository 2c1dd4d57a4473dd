/**
 * The end that the publisher gave a maintenance, in seconds since the epoch; null when none is
 * known. The content server may also write an empty one as 0.
 */
export const maintenanceEnd = (endTimer: string | null | undefined): number | null =>
  endTimer == null || String(endTimer) === '0' ? null : Date.parse(endTimer) / 1000;

/** Without a known end a maintenance lasts until it is switched off; an unreadable one is over. */
export const isAhead = (end: number | null) => end === null || end * 1000 > Date.now();
