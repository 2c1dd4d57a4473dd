/** Between two numbers a dash or a slash has blanks around it. */
const firstNumber = /\+?\(?\d+(?:(?:[\s().]+|[-/])\d+)*/;

/**
 * The first phone number in a text, as it is dialled: servers also write "Tél. 05 22 00 00 00 poste 12".
 * Null when there is nobody to call.
 */
export function numberIn(text?: string | number | null): string | null {
  const [number] = firstNumber.exec(String(text ?? '')) ?? [];
  // An older iPhone takes an address with blanks for the name of a file, and calls nobody.
  return number?.replace(/\s/g, '') ?? null;
}
