import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';
import { createScreenContext } from '../layer/screenContexts';
import type { ZoneShape } from './tourguide';

/** An element that a tour points at. */
export type Zone = {
  /** Its place in the tour, counted from 1. */
  zone: number;
  /** The step and its title: "2/5||Pharmacies de garde du jour". */
  text: string;
  shape: ZoneShape;
  /** Around the element, still highlighted. */
  margin: number;
  /** Between the highlight and the step's text. */
  tooltipOffset: number;
  element: RefObject<HostInstance | null>;
};

type Tour = {
  canStart: boolean;
  /** Nothing happens while a tour is running. */
  start: (zone: number) => void;
  /** Both last until the returned function is called. */
  mark: (zone: Zone) => () => void;
  onStop: (listener: () => void) => () => void;
};

const forgetNothing = () => () => undefined;

export const TourContext = createScreenContext<Tour>({
  canStart: false,
  start: () => undefined,
  mark: forgetNothing,
  onStop: forgetNothing,
});
