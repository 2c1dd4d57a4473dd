import type { ReactNode } from 'react';
import { Rule } from './Rule';

/** A part of a card that may have nothing to say: then its line goes, too. */
export const UnderRule = ({ children }: { children: ReactNode }) =>
  children ? (
    <>
      <Rule />
      {children}
    </>
  ) : null;
