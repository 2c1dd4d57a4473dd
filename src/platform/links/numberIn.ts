/**
 * A number of Morocco ends with its tenth digit, whatever follows. Behind any other, a dash or a slash
 * with blanks around it begins the next one.
 */
const firstNumber = /0[1-9](?:[\s().\-/]*\d){8}|\+?\(?\d+(?:(?:[\s().]+|[-/])\d+)*/;

/**
 * The first phone number in a text, as it is dialled: servers also write "Tél. 05 22 00 00 00 poste 12".
 * Null when there is nobody to call.
 */
export function numberIn(text?: string | number | null): string | null {
  const [number] = firstNumber.exec(String(text ?? '')) ?? [];
  // An older iPhone takes an address with blanks for the name of a file, and calls nobody.
  return number?.replace(/\s/g, '') ?? null;
}
