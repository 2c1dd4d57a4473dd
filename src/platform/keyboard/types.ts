import type { ComponentType, ReactNode, Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps, ViewProps } from 'react-native';

/** Tells what it holds, all of the app, where the phone's keyboard is. */
export type KeyboardFrame = ComponentType<{ children: ReactNode }>;

/** Ends above the phone's keyboard, wherever in the window it stands. */
export type AboveKeyboard = ComponentType<Pick<ViewProps, 'style' | 'children'>>;

/** How much of the window the phone's keyboard covers once it stands; 0 as soon as it leaves. */
export type UseKeyboardHeight = () => number;

/**
 * A scroll area that reaches down to the window's end, or nearly. It scrolls to the line that is typed,
 * and beyond its end by what the phone's keyboard covers.
 */
export type FieldScroller = ComponentType<
  ScrollViewProps & {
    ref?: Ref<ScrollViewInstance>;
    /** False for one that has room for the keyboard already. */
    enabled?: boolean;
    /** Puts no view around the scroll area: for gestures that have to find it. */
    mode?: 'layout';
  }
>;
