import { useEffect, useReducer } from 'react';

/** The milliseconds until a moment, brought up to date every second; 0 from then on. */
export function useTimeLeft(end: number): number {
  const [, drawAgain] = useReducer((times: number) => times + 1, 0);
  useEffect(() => {
    const timer = setInterval(() => {
      drawAgain();
      if (Date.now() >= end) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);
  // By the clock: a phone that slept has missed ticks.
  return Math.max(end - Date.now(), 0);
}
