/*
 * Runs every money format over the same four sums, so each row shows how the formats differ where
 * a sum is missing.
 */
import * as money from './money';

test.each([
  [money.dirhams, ['0 DH', '150.5 DH', '- DH', '- DH']],
  [money.approvalDirhams, ['0 DH', '150.5 DH', '- DH', 'DH']],
  [money.dirhamsOrDash, ['0 DH', '150.5 DH', '-', '']],
  [money.ofDirhams, [' / 0 DH', ' / 150.5 DH', ' / - DH', ' / - DH']],
  [money.serviceDirhams, ['0', '150.5 DH', '-', '']],
  [money.exactDirhams, ['0.00 DH', '150.50 DH', 'DH', 'DH']],
  [money.exactDirhamsIfKnown, ['0.00 DH', '150.50 DH', '', '']],
])('%o writes zero, some money, none, and what never came its own way', (format, texts) => {
  expect([0, 150.5, null, undefined].map(format)).toEqual(texts);
  // An empty text must read like null, the third entry, and not like undefined.
  expect(format('')).toBe(texts[2]);
});
