export type Position = { latitude: number; longitude: number };

/**
 * Why there is no position: location services are off, access is refused, or none was found within
 * 20 seconds, an unanswered question included.
 */
export type NoPosition = 'off' | 'denied' | 'none';

/** Where the phone is. Rejects with a `NoPosition`. Asks for access first, unless told not to. */
export type FindPosition = (asks?: boolean) => Promise<Position>;

/** Asks for access to the position; true once it is given. */
export type AskAccess = () => Promise<boolean>;
