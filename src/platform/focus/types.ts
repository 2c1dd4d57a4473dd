import type { HostInstance } from 'react-native';

/**
 * Remembers where the keyboard's focus is. The returned function takes it back there, unless it has
 * gone somewhere else by then.
 */
export type KeepFocus = () => () => void;

/**
 * Lets a screen reader begin at the title of a dialog that has just come, unless something in the
 * dialog was faster. The returned function calls it off.
 */
export type FocusTitle = (title: HostInstance) => () => void;
