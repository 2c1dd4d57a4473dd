import type { KeepFocus } from './types';

/** A phone finds its place again by itself. */
export const keepFocus: KeepFocus = () => () => undefined;
