import { lazy, Suspense } from 'react';
import { Layer } from '../layer/Layer';
import type { DateCardProps } from './DateCard';

/** Loaded when a first one opens: the login form has no use for it. */
const DateCard = lazy(async () => ({ default: (await import('./DateCard')).DateCard }));

/** Asks for a day between two others. */
export const DateDialog = ({ isOpen, ...card }: DateCardProps & { isOpen: boolean }) => (
  <Layer visible={isOpen}>
    <Suspense fallback={null}>
      <DateCard {...card} />
    </Suspense>
  </Layer>
);
