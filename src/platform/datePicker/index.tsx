import type { SystemDayPicker as Type } from './types';

/**
 * Android's date dialog speaks the language of the phone only, and a browser's that of its own.
 * (A file of the same kind as the one for iOS: the bundler looks for all `.ts` files first.)
 */
export const SystemDayPicker: Type = null;
