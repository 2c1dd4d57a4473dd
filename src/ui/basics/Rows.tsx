import { type ReactNode, useDeferredValue } from 'react';

/** More than a window holds. */
const firstRows = 15;

/**
 * The rows of a list that scrolls with all that stands around it. Hundreds of them let nobody wait:
 * the first ones are drawn at once, the others when there is time.
 */
export const Rows = ({ children }: { children: readonly ReactNode[] }) =>
  useDeferredValue(children, children.slice(0, firstRows));
