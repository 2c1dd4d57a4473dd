import type { Link } from './types';

const web = /^https?:\/\//i;
const store = /^(https?|market|itms-apps):\/\//i;

const only = (kind: RegExp, address = '') => (kind.test(address) ? address : null);

/** The address that opens a link; null when it is not of the kind that it is said to be. */
export function addressOf(link: Link, mapAddress: string): string | null {
  if ('page' in link) return only(web, link.page ?? '');
  if ('store' in link) return only(store, link.store ?? '');
  if ('phone' in link) return `tel:${link.phone.replace(/^tel:/, '')}`;
  const { latitude, longitude } = link.place;
  return mapAddress + [latitude, longitude].map(encodeURIComponent).join(',');
}
