import type { Unstored } from './types';

/** Android does what the headers say; iPhones start the app without a cache. */
export const unstored: Unstored = {};
