/*
 * Checks for both finders that a place with null coordinates still opens directions, with the
 * encoded street address in the URL.
 */
import { leadTo } from './establishments/links';
import { actionsOf } from './pharmacies/links';

const nowhere = { latitude: null, longitude: null };
const street = '3, rue des Orangers, Rabat';

test.each([
  ['an establishment', () => leadTo({ ...nowhere, name: 'Clinique', address: street })],
  [
    'a pharmacy',
    () => actionsOf({ ...nowhere, nom: 'Atlas', adresse: street }, jest.fn()).onDirection(),
  ],
])('the way to %s without a position is looked for by its address', (_, lead) => {
  // Replaced by a spy, so the test opens no window and can read the URL.
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  lead();
  expect(open).toHaveBeenCalledWith(expect.stringContaining(encodeURIComponent(street)), '_blank');
});
