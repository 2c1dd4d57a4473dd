/**
 * The end that the publisher gave a maintenance, in seconds since the epoch; null when none is
 * planned, which the content server may also write as 0. One that is missing can't be read.
 */
export const maintenanceEnd = (endTimer: string | null | undefined): number | null =>
  endTimer === null || endTimer === '0' ? null : Date.parse(endTimer ?? '') / 1000;

/** Without a known end a maintenance lasts until it is switched off; an unreadable one is over. */
export const isAhead = (end: number | null) => end === null || end * 1000 > Date.now();
