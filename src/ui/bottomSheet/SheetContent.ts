import type { ReactNode } from 'react';

/** What a sheet looks like and holds. */
export type SheetContent = {
  height: number;
  /** A lower stop, at which it opens; pulled up, it reaches its height. */
  firstHeight?: number;
  /** Announces a sheet that shows no title. */
  label?: string;
  /** Milliseconds. */
  openDuration?: number;
  cornerRadius?: number;
  /** Only its own buttons and the phone's back button close it: a drag or a tap outside don't. */
  isHeld?: boolean;
  /** Stays in its place while the content scrolls. */
  header?: ReactNode;
  /** The header has a field, which narrows the rows: they rise above the keyboard with it. */
  isFiltered?: boolean;
  /** Stays at the bottom while the content scrolls. */
  footer?: ReactNode;
  /** Which of several contents is shown: another one starts at its top. */
  page?: number;
  children: ReactNode;
};
