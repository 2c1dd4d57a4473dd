export type Direction = 'ltr' | 'rtl';

/** Tells the platform which way the app reads, for what it lays out by itself (dialogs, inputs). */
export type SetLayoutDirection = (direction: Direction) => void;
