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
export const fromBase64 = (base64: string) =>
  decodeURIComponent(
    Array.from(
      atob(base64.replaceAll('-', '+').replaceAll('_', '/')),
      (character) => `%${character.charCodeAt(0).toString(16).padStart(2, '0')}`,
    ).join(''),
  );
