/** Text of a URL part or a form field. Escapes ! ' ( ) * too, which encodeURIComponent leaves. */
export const encodePart = (value: string | number) =>
  encodeURIComponent(value).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );

/** name=value pairs in record order. A field without a value is left out, a null one sent empty. */
export const encodeForm = (fields: object) =>
  Object.entries(fields)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${encodePart(name)}=${encodePart(value ?? '')}`)
    .join('&');

/** Standard base64 of a text's UTF-8 bytes. */
export const toBase64 = (text: string) =>
  btoa(
    encodeURIComponent(text).replace(/%([0-9A-F]{2})/g, (_, byte: string) =>
      String.fromCharCode(Number.parseInt(byte, 16)),
    ),
  );

/** The text of a standard or URL-safe base64 text. */
export function fromBase64(base64: string): string {
  const standard = base64.replaceAll('-', '+').replaceAll('_', '/');
  // URL-safe texts come without the padding, which not every engine does without.
  const bytes = atob(standard.padEnd(Math.ceil(standard.length / 4) * 4, '='));
  return decodeURIComponent(
    Array.from(
      bytes,
      (character) => `%${character.charCodeAt(0).toString(16).padStart(2, '0')}`,
    ).join(''),
  );
}
