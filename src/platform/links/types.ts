type Address = string | null | undefined;

/** Decimal degrees. */
type Coordinate = string | number | null;

/**
 * What to open. Its kind decides which addresses may open, since some come from a server: such a
 * one must not make a call or start another app.
 */
export type Link =
  /** A web page. */
  | { page: Address }
  /** The app's page in a store. */
  | { store: Address }
  /** A letter to write, with "mailto:". */
  | { mail: Address }
  /** Dials the first number in a text. Servers may send it as a number. */
  | { phone: Address | number }
  /** A point on the phone's map. Without coordinates, the map looks for the address if there is one. */
  | { place: { latitude?: Coordinate; longitude?: Coordinate; address?: Address } };

/** Resolves false, and changes nothing, when the address is not of its kind or nothing opens it. */
export type OpenUrl = (link: Link) => Promise<boolean>;

/** Opens the app's own page of the phone's settings. A browser has none. */
export type OpenAppSettings = () => Promise<void>;
