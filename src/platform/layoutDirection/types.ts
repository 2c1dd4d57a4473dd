import type { ComponentType, ReactNode } from 'react';

/** Lays out everything inside it, and what the platform shows by itself, from the given side. */
export type LayoutDirection = ComponentType<{ direction: 'ltr' | 'rtl'; children: ReactNode }>;
