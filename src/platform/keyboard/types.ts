import type { ComponentType, ReactNode, Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps, ViewProps } from 'react-native';

/** Tells what it holds, all of the app, where the phone's keyboard is. */
export type KeyboardFrame = ComponentType<{ children: ReactNode }>;

/** Ends above the phone's keyboard, wherever in the window it stands. */
export type AboveKeyboard = ComponentType<
  Pick<ViewProps, 'style' | 'children'> & {
    /** False for one that stays where it is. */
    enabled?: boolean;
    /** Beyond the keyboard's edge, when it ends with something that may be covered: less than 0. */
    keyboardVerticalOffset?: number;
  }
>;

/**
 * A scroll area that reaches down to the window's end, or nearly. It scrolls to the line that is typed,
 * and beyond its end by what the phone's keyboard covers.
 */
export type FieldScroller = ComponentType<
  ScrollViewProps & {
    ref?: Ref<ScrollViewInstance>;
    /** False for one that ends above the keyboard. */
    enabled?: boolean;
    /** Puts no view around the scroll area: for gestures that have to find it. */
    mode?: 'layout';
  }
>;
