/*
 * Checks links in two steps: which address `addressOf` makes of each kind, and what `openUrl`
 * answers once it has tried to open one. The table needs no platform, as the map's prefix is
 * passed in. The second test replaces `window.open`, so it holds for the browser's `openUrl`.
 */
import { openUrl } from '.';
import { addressOf } from './addressOf';
import type { Link } from './types';

// Null stands for a refused link. Among the phones, "05 22 00 00 00" matches as a number of
// Morocco: 0, a digit from 1 to 9, eight more. "+212 (0)5-22.00/00" has only seven digits behind
// the (0), so it falls to the looser pattern, which drops blanks but keeps brackets, dots and
// slashes. In "+33 6 07 12 34 56 / 05 22 36 14 80" the 0 of 07 stands too close behind a country's
// code to begin a number, so the second number wins.
test.each<[Link, string | null]>([
  [{ page: 'https://exemple.ma/a?b=c#d' }, 'https://exemple.ma/a?b=c#d'],
  [{ page: 'HTTP://exemple.ma' }, 'HTTP://exemple.ma'],
  [{ page: 'tel:0500000000' }, null],
  [{ page: 'javascript:alert(1)//https://exemple.ma' }, null],
  [{ page: 'market://details?id=ma.exemple' }, null],
  [{ page: null }, null],
  [{ store: 'market://details?id=ma.exemple' }, 'market://details?id=ma.exemple'],
  [{ store: 'itms-apps://apps.apple.com/app/id1' }, 'itms-apps://apps.apple.com/app/id1'],
  [{ store: 'https://apps.apple.com/app/id1' }, 'https://apps.apple.com/app/id1'],
  [{ store: 'intent://exemple.ma' }, null],
  [{ phone: '05 22 00 00 00' }, 'tel:0522000000'],
  [{ phone: 'tel:150' }, 'tel:150'],
  [{ phone: 150 }, 'tel:150'],
  [{ phone: '+212 (0)5-22.00/00' }, 'tel:+212(0)5-22.00/00'],
  [{ phone: '05 22 36 14 80 poste 12' }, 'tel:0522361480'],
  [{ phone: 'Tél. 05-22-36-14-80 / 06 00 00 00 00' }, 'tel:05-22-36-14-80'],
  [{ phone: '0522361480/0661000000' }, 'tel:0522361480'],
  [{ phone: '05 22 36 14 80  05 22 36 14 81' }, 'tel:0522361480'],
  [{ phone: '0522-361480/81' }, 'tel:0522-361480'],
  [{ phone: '00212 522 36 14 80' }, 'tel:00212522361480'],
  [{ phone: '0500000000,,,1#' }, 'tel:0500000000'],
  [{ phone: '0500000000;ext=1' }, 'tel:0500000000'],
  [{ phone: 'Tél1 : 05 22 36 14 80' }, 'tel:0522361480'],
  [{ phone: 'Cabinet 2 : 05 22 36 14 80' }, 'tel:0522361480'],
  [{ phone: '24h/24 05.22.36.14.80' }, 'tel:0522361480'],
  [{ phone: '0522–36–14–80' }, 'tel:0522361480'],
  [{ phone: '+ 212 5 22 36 14 80' }, 'tel:+212522361480'],
  [{ phone: '(+212) 522 36 14 80' }, 'tel:+212522361480'],
  [{ phone: '+212 - 522 36 14 80' }, 'tel:+212522361480'],
  [{ phone: '+212 (0)522 36 14 80' }, 'tel:+212522361480'],
  [{ phone: '+212522361480/0661223344' }, 'tel:+212522361480'],
  [{ phone: '177 / 5757' }, 'tel:177'],
  [{ phone: '+33 (0)1 40 20 50 50' }, 'tel:+33(0)140205050'],
  [{ phone: '0033 (0)1 40 20 50 50' }, 'tel:0033(0)140205050'],
  [{ phone: '+33 6 07 12 34 56 / 05 22 36 14 80' }, 'tel:0522361480'],
  [{ phone: '(+33) 6-12-34-56-07 - 05 22 36 14 80' }, 'tel:0522361480'],
  [{ phone: '+33 1 40 20 50 50 05 22 36 14 80' }, 'tel:0522361480'],
  [{ phone: 'Non communiqué' }, null],
  [{ phone: null }, null],
  [{ mail: 'mailto:aide@exemple.ma' }, 'mailto:aide@exemple.ma'],
  [{ mail: 'https://exemple.ma' }, null],
  [{ place: { latitude: 33.5733, longitude: '-7.6454' } }, 'geo:0,0?q=33.5733,-7.6454'],
  [{ place: { latitude: '', longitude: '-7.6454' } }, null],
  [{ place: { latitude: '33.5&z=1', longitude: '-7.6454' } }, null],
  [{ place: { latitude: 33.5, longitude: -7.6, address: 'Rue 1' } }, 'geo:0,0?q=33.5,-7.6'],
  [
    { place: { latitude: null, address: 'Rue 1 & 2, Fès' } },
    'geo:0,0?q=Rue%201%20%26%202%2C%20F%C3%A8s',
  ],
])('%j opens %s', (link, address) => {
  expect(addressOf(link, 'geo:0,0?q=')).toBe(address);
});

test('says whether something opened', async () => {
  // The first call gets an object in place of a window, and later ones null, as from a browser
  // that blocks the new tab.
  const open = jest
    .spyOn(window, 'open')
    .mockReturnValueOnce({} as Window)
    .mockReturnValue(null);
  expect(await openUrl({ page: 'https://exemple.ma' })).toBe(true);
  expect(await openUrl({ page: 'https://exemple.ma' })).toBe(false);
  // Refused by its kind before `window.open` is reached, so the count below stays at two for three
  // links.
  expect(await openUrl({ page: 'file:///etc/hosts' })).toBe(false);
  expect(open).toHaveBeenCalledTimes(2);
});
