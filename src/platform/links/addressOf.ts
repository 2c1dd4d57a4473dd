import type { Link } from './types';

const web = /^https?:\/\//i;
const store = /^(https?|market|itms-apps):\/\//i;
const mail = /^mailto:/i;
const phone = /^tel:(?=.*\d)[\d+().\-/]+$/;
const degrees = /^-?\d+(\.\d+)?$/;

const only = (kind: RegExp, address = '') => (kind.test(address) ? address : null);

/** The address that opens a link; null when it is not of the kind that it is said to be. */
export function addressOf(link: Link, mapAddress: string): string | null {
  if ('page' in link) return only(web, link.page ?? '');
  if ('store' in link) return only(store, link.store ?? '');
  if ('mail' in link) return only(mail, link.mail ?? '');
  // An older iPhone takes an address with blanks for the name of a file, and calls nobody.
  if ('phone' in link)
    return only(phone, `tel:${String(link.phone ?? '').replace(/^tel:|\s/gi, '')}`);
  const { latitude, longitude, address } = link.place;
  const point = [latitude, longitude].map((value) => String(value).trim());
  if (point.every((value) => degrees.test(value))) return mapAddress + point.join(',');
  return address ? mapAddress + encodeURIComponent(address) : null;
}
