import type { Doctor } from '../../../core/server/records/appointments';
import type { Position } from '../../../core/server/records/finders';

/** The name of a city, or where the phone is. */
export type Place = string | Position;

/** What was searched for, and who was found. */
export type Found = { speciality: string; place: Place; doctors: readonly Doctor[] };

/** Where the phone is, if that is the place. */
export const positionOf = (place: Place | null): Position | null =>
  typeof place === 'string' ? null : place;

/** The entries whose name holds the text, in capitals or not. Accents and blanks count. */
export function namedLike<Entry extends { name?: string | null }>(
  entries: readonly Entry[],
  text: string,
): Entry[] {
  const part = text.toLowerCase();
  return entries.filter(({ name }) => (name ?? '').toLowerCase().includes(part));
}
