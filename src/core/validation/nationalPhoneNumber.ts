/** What stands between digits, and the invisible marks that come along with a copied number. */
const separators = /[\s().\-_/\u200E\u200F\u202A-\u202E\u2066-\u2069]/g;

/** Without plus or zeros only where a number of this country goes on, which may have its own zero. */
const countryCode = /^(\+212|00212|212(?=0?[5-8]))0?/;

/**
 * A phone number as it is typed, pasted or filled in, in the ten digits that servers know:
 * "+212 6 00 00 00 01" becomes "0600000001".
 */
export const nationalPhoneNumber = (text: string) =>
  text.replace(separators, '').replace(countryCode, '0').slice(0, 10);
