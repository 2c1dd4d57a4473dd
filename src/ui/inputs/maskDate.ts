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

/**
 * Where the cursor belongs once the mask has changed what was typed in the middle: after the same
 * digits, so that a press that deleted a dash leads on to the digit before it. Undefined where the
 * cursor finds its place by itself.
 */
export function cursorAfterMask(before: string, typed: string, masked: string): number | undefined {
  if (masked === typed) return undefined;
  const shorter = Math.min(before.length, typed.length);
  let ahead = 0;
  while (ahead < shorter && before[ahead] === typed[ahead]) ahead++;
  let behind = 0;
  while (behind < shorter - ahead && before.at(-1 - behind) === typed.at(-1 - behind)) behind++;
  if (behind === 0) return undefined;
  const digits = typed.slice(0, -behind).replace(/\D/g, '').length;
  return new RegExp(`^(\\D*\\d){${digits}}`).exec(masked)?.[0].length;
}
