/*
 * Pins the escaping that addresses, queries, forms and base64 need for a value to arrive
 * unchanged.
 */
import { encodeForm, fromBase64, toBase64 } from './encoding';
import { healthUrl, query } from './url';

test('what is put into an address cannot change it', () => {
  const address = healthUrl`pec/${'a/../b ?#é'}/${12}/detail`;
  expect(address).toMatch(/\/health\/pec\/a%2F\.\.%2Fb%20%3F%23%C3%A9\/12\/detail$/);
  expect(query({ phone: '06 1&2+3', code: "!'()*" })).toBe(
    '?phone=06%201%262%2B3&code=%21%27%28%29%2A',
  );
  // Escaping leaves dots as they are, so these two would still act as path steps.
  for (const name of ['.', '..']) expect(() => healthUrl`files/${name}`).toThrow();
});

test('a form leaves out what is absent and sends null as empty', () => {
  expect(encodeForm({ a: 'é b', b: undefined, c: null, d: 0 })).toBe('a=%C3%A9%20b&c=&d=0');
});

test('base64 keeps every character', () => {
  expect(fromBase64(toBase64('Pâté 12 € العربية'))).toBe('Pâté 12 € العربية');
  // Base64url drops the padding and writes `-` for `+`; these 14 bytes bring up both.
  expect(fromBase64(Buffer.from('{"a":"??>>é"}').toString('base64url'))).toBe('{"a":"??>>é"}');
});
