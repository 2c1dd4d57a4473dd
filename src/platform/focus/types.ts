/**
 * Remembers where the keyboard's focus is. The returned function takes it back there, unless it has
 * gone somewhere else by then.
 */
export type KeepFocus = () => () => void;
