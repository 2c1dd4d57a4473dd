import type { ComponentType } from 'react';
import type { Position } from '../../core/server/records/finders';
import type { Coordinates } from './pins';
import type { MapMoves } from './useMapMoves';

export type PlacesMapProps<Place extends Coordinates> = {
  moves: MapMoves;
  /** The same array for as long as they are the same. One without a position has no pin. */
  places: readonly Place[];
  /** What a screen reader says of a pin. */
  nameOf: (place: Place) => string;
  isSelected: (place: Place) => boolean;
  /** A pin, with its point at the foot. */
  Drawing: ComponentType<{ place: Place; isSelected: boolean }>;
  onPinPress: (place: Place) => void;
  /** Where the phone is. */
  user?: Position | null;
};
