/** What people put between the digits of a number: the range at the end holds all long dashes. */
const gap = String.raw`[\s().\-/\u2000-\u206f]*`;

/** Begins the code of a country. */
const plus = String.raw`(?:\+|\b00)`;

const international = `(${plus}${gap}212)(?:${gap}0)?`;

/**
 * In a number of another country a 0 begins none: neither behind the country's code, as in "+33 (0)1",
 * nor further on, as in "+33 6 07…". Behind eight more digits it may be over, and the next one begin.
 */
const national = String.raw`(?<!\d|${plus}\d{1,3}\W+(?:(?:\d\W?){0,6}\d\W)?)0`;

/** A number of Morocco ends with its last digit, whatever follows. */
const moroccan = new RegExp(`(?:${international}|${national})${gap}([1-9](?:${gap}\\d){8})`);

/** Behind any other, a dash or a slash with blanks around it begins the next one. */
const other = /\+?\(?\d+(?:(?:[\s().]+|[-/])\d+)*/;

/**
 * The first number of Morocco in a text, or else the first digits, as they are dialled: servers also
 * write "Tél. 1 : 05 22 00 00 00 poste 12". Null when there is nobody to call.
 */
export function numberIn(written?: string | number | null): string | null {
  const text = String(written ?? '');
  const [, country = '0', digits] = moroccan.exec(text) ?? [];
  if (digits) return (country + digits).replace(/[^\d+-]/g, '');
  // An older iPhone takes an address with blanks for the name of a file, and calls nobody.
  return other.exec(text)?.[0].replace(/\s/g, '') ?? null;
}
