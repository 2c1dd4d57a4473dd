/*
 * Both are undefined here, so neither attaches any listeners.
 */
import type { Swipe } from './types';

export const turnPages: Swipe = undefined;
export const pullRow: Swipe = undefined;
