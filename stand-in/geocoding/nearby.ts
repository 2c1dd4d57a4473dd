import type { Position } from '../../src/core/server/records/finders.ts';

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Kilometres as the crow flies, to one decimal. */
function distanceBetween(from: Position, to: Position): number {
  const north = radians(to.latitude - from.latitude);
  const east =
    radians(to.longitude - from.longitude) * Math.cos(radians((from.latitude + to.latitude) / 2));
  return Math.round(Math.hypot(north, east) * 63_710) / 10;
}

/** Those within 20 km of a position with their distance, the nearest first. */
export const nearby = <Place extends Position>(from: Position, places: Place[]) =>
  places
    .map((place) => ({ ...place, distance: distanceBetween(from, place) }))
    .filter(({ distance }) => distance <= 20)
    .sort((one, other) => one.distance - other.distance);
