/*
 * Holds the state of one tour for the screen below it. Zones add themselves through `mark`,
 * `start` sets the current number, and the zone with that number is shown by Step over its
 * element. Stopping clears the number, then calls the listeners.
 */
import { type ReactNode, useCallback, useMemo, useState } from 'react';
import { OverElement } from '../layer/OverElement';
import { Step } from './Step';
import { TourContext, type Zone } from './TourContext';

/** Lets a screen lead a new member from one of its elements to the next. */
export function LHTourGuideProvider({ children }: { children: ReactNode }) {
  const [zones, setZones] = useState<readonly Zone[]>([]);
  const [current, setCurrent] = useState<number | null>(null);
  const [listeners] = useState(() => new Set<() => void>());

  // Removal compares the object, not its number, so a zone that is marked anew isn't taken out by
  // the old one's cleanup.
  const mark = useCallback((zone: Zone) => {
    setZones((before) => [...before, zone]);
    return () => setZones((before) => before.filter((other) => other !== zone));
  }, []);
  const start = useCallback((zone: number) => setCurrent((before) => before ?? zone), []);
  const onStop = useCallback(
    (listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    [listeners],
  );
  const canStart = zones.length > 0;
  // Stays the same object while only `current` changes, so a new step doesn't render the context's
  // users again.
  const tour = useMemo(() => ({ canStart, start, mark, onStop }), [canStart, start, mark, onStop]);

  const step = zones.find(({ zone }) => zone === current);
  // Zones may be marked in any order and leave gaps: at 1 with 5, 1 and 3 marked, this holds 5 and
  // 3, and the next step is 3.
  const later = zones.map(({ zone }) => zone).filter((zone) => step && zone > step.zone);
  const stop = () => {
    setCurrent(null);
    for (const listener of listeners) listener();
  };
  return (
    <TourContext value={tour}>
      {children}
      {step && (
        <OverElement element={step.element}>
          {(place, window) => (
            <Step
              zone={step}
              place={place}
              window={window}
              isLastStep={later.length === 0}
              handleNext={() => setCurrent(Math.min(...later))}
              handleStop={stop}
            />
          )}
        </OverElement>
      )}
    </TourContext>
  );
}
