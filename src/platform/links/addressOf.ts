import { numberIn } from './numberIn';
import type { Link } from './types';

const web = /^https?:\/\//i;
const store = /^(https?|market|itms-apps):\/\//i;
const mail = /^mailto:/i;
const degrees = /^-?\d+(\.\d+)?$/;

const only = (kind: RegExp, address = '') => (kind.test(address) ? address : null);

/** The address that opens a link; null when it is not of the kind that it is said to be. */
export function addressOf(link: Link, mapAddress: string): string | null {
  if ('page' in link) return only(web, link.page ?? '');
  if ('store' in link) return only(store, link.store ?? '');
  if ('mail' in link) return only(mail, link.mail ?? '');
  if ('phone' in link) {
    const number = numberIn(link.phone);
    return number && `tel:${number}`;
  }
  const { latitude, longitude, address } = link.place;
  const point = [latitude, longitude].map((value) => String(value).trim());
  if (point.every((value) => degrees.test(value))) return mapAddress + point.join(',');
  return address ? mapAddress + encodeURIComponent(address) : null;
}
