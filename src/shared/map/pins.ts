import type { Position } from '../../core/server/records/finders';

/** Decimal degrees as servers send them: numbers, texts, nothing. */
export type Coordinates = { latitude?: unknown; longitude?: unknown };

type Pin<Place> = Position & { place: Place };

const degrees = (value: unknown) => Number(String(value ?? '').trim() || Number.NaN);

/** Null for coordinates that are none. */
export function positionAt({ latitude, longitude }: Coordinates): Position | null {
  const position = { latitude: degrees(latitude), longitude: degrees(longitude) };
  const isOnEarth = Math.abs(position.latitude) <= 90 && Math.abs(position.longitude) <= 180;
  return isOnEarth ? position : null;
}

/** What can be shown on a map: a place without a position has no pin. */
export const pinsOf = <Place extends Coordinates>(places: readonly Place[]): Pin<Place>[] =>
  places.flatMap((place) => {
    const position = positionAt(place);
    return position ? [{ place, ...position }] : [];
  });
