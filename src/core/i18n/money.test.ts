import * as money from './money';

test.each([
  [money.dirhams, ['0 DH', '150.5 DH', '- DH']],
  [money.dirhamsOrDash, ['0 DH', '150.5 DH', '-']],
  [money.ofDirhams, [' / 0 DH', ' / 150.5 DH', ' / - DH']],
  [money.serviceDirhams, ['0', '150.5 DH', '-']],
  [money.exactDirhams, ['0.00 DH', '150.50 DH', 'DH']],
  [money.exactDirhamsIfKnown, ['0.00 DH', '150.50 DH', '']],
])('%o writes nothing, some and no money its own way', (format, texts) => {
  expect([0, 150.5, null].map(format)).toEqual(texts);
  expect(format('')).toBe(texts[2]);
});
