import type { HostInstance } from 'react-native';

/** Lets the space bar press more than buttons: the library of widgets for browsers does not. */
export type UseSpaceBar = () => void;

/**
 * Remembers where the keyboard's focus is. The returned function takes it back there, unless it has
 * gone somewhere else by then.
 */
export type KeepFocus = () => () => void;

/**
 * Runs `onUse` when somebody uses what the view holds without a finger on it: by screen reader,
 * keyboard or wheel. The returned function ends the listening.
 */
export type ListenToOtherHands = (view: HostInstance, onUse: () => void) => () => void;

/**
 * Lets a screen reader begin at the title of a dialog or view that has just come, or at its only field,
 * unless something in the dialog was faster. The returned function calls it off.
 */
export type FocusTitle = (title: HostInstance) => () => void;
