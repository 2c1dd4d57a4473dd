/** Puts the digits and the point of an Arabic keyboard into the form that servers and rules know. */
export const latinDigits = (text: string) =>
  text
    .replace(/[\u0660-\u0669]/g, (digit) => String(digit.charCodeAt(0) - 0x660))
    .replaceAll('\u066B', '.');
