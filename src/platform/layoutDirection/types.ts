import type { ComponentType, ReactNode } from 'react';

type Props = { direction: 'ltr' | 'rtl'; children: ReactNode };

/**
 * Lays out everything inside it, and what the platform shows by itself, from the given side.
 * `language` is the one that screen readers speak.
 */
export type LayoutDirection = ComponentType<Props & { language: string }>;

/** Lays out only what is inside it from the given side. */
export type Directed = ComponentType<Props & { fills?: boolean }>;
