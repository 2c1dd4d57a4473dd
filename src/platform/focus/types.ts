import type { Ref } from 'react';
import type { HostInstance, ViewProps } from 'react-native';

/**
 * Lets the keys of a browser press as members expect: the space bar more than buttons, both keys
 * links within the app, and Enter once for as long as it is held down.
 */
export type UsePressingKeys = () => void;

/**
 * Gives the props of a view that takes no press while `isRefusing`, whoever makes it: a key, a screen
 * reader, or a finger on a phone that is too slow to draw what has changed.
 */
export type UseRefusedPresses = (isRefusing: boolean) => Pick<
  ViewProps,
  'onStartShouldSetResponderCapture' | 'onClickCapture'
> & {
  ref?: Ref<HostInstance>;
};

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
