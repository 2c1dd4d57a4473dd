const sizes = [2, 2, 4];

/**
 * Brings typed or pasted text into the form "DD-MM-YYYY", as far as it goes: only digits count, the
 * dashes come by themselves. Dashes that stand right stay, so that a day, month or year can be
 * mended without moving the others.
 */
export function maskDate(text: string): string {
  const parts = text.replace(/[^\d /.-]/g, '').split(/[ /.-]/);
  const digits = parts.join('');
  if (!digits) return '';
  const standsRight = parts.every((part, place) => part.length <= (sizes[place] ?? -1));
  if (standsRight) return parts.join('-');
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4, 8)].filter(Boolean).join('-');
}
