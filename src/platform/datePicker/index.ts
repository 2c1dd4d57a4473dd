import type { SystemDayPicker as Type } from './types';

/** Android's date dialog speaks the language of the phone only, and a browser's that of its own. */
export const SystemDayPicker: Type = null;
