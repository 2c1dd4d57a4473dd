/*
 * Finds the position through the browser's geolocation, whose error codes become `NoPosition`
 * reasons, with `inTime` as the limit around it.
 */
import { inTime } from './inTime';
import type { AskAccess, FindPosition, NoPosition, Position } from './types';

const reasons: Record<number, NoPosition> = { 1: 'denied', 2: 'off', 3: 'none' };

const locate = (options: PositionOptions) =>
  new Promise<Position>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      ({ code }) => reject(reasons[code]),
      options,
    ),
  );

const hasAccess = async () =>
  (await navigator.permissions.query({ name: 'geolocation' })).state === 'granted';

/**
 * The state is looked up first, because `getCurrentPosition` would itself put the question to the
 * member.
 */
async function locateUnasked(options: PositionOptions): Promise<Position> {
  if (await hasAccess()) return locate(options);
  const reason: NoPosition = 'denied';
  throw reason;
}

export const findPosition: FindPosition = (asks = true) =>
  inTime(
    (asks ? locate : locateUnasked)({
      enableHighAccuracy: true,
      maximumAge: 1000,
      timeout: 20_000,
    }),
  );

/**
 * Only `denied` is a clear refusal. With `timeout: 0` the search can fail although access was
 * given, so for other reasons the browser's permission state decides.
 */
export const askAccess: AskAccess = () =>
  // Only the question matters here: the search for a position ends at once.
  inTime(locate({ timeout: 0 })).then(
    () => true,
    (reason: NoPosition) => (reason === 'denied' ? false : hasAccess()),
  );
