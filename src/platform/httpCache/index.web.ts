import type { Unstored } from './types';

/** Whatever its headers say, browsers store what `XMLHttpRequest` loads. */
export const unstored: Unstored = {
  adapter: ['fetch', 'xhr'],
  fetchOptions: { cache: 'no-store' },
};
