import { translate } from './translate';

/** In dirhams, as the servers or the member wrote it. */
export type Sum = number | string | null | undefined;

const isMissing = (sum: Sum): sum is null | undefined | '' => sum == null || sum === '';

/** "150.5 DH", and "- DH" where there is none. */
export const dirhams = (sum: Sum): string => translate('currency', isMissing(sum) ? '-' : sum);

/** The same for a prior approval on its own page, and "DH" where the servers left the sum out. */
export const approvalDirhams = (sum: Sum): string =>
  sum === undefined ? translate('currency_type') : dirhams(sum);

/** "150.5 DH", "-" where there is none, and nothing where the servers left it out. */
export function dirhamsOrDash(sum: Sum): string {
  if (sum === undefined) return '';
  return isMissing(sum) ? '-' : dirhams(sum);
}

/** " / 150.5 DH": what another sum is a part of. */
export const ofDirhams = (sum: Sum): string =>
  translate('pec_refund_currency', isMissing(sum) ? '-' : sum);

/** Among the services of a folder zero stands without its unit. */
export const serviceDirhams = (sum: Sum): string => (sum === 0 ? '0' : dirhamsOrDash(sum));

/** "150.50 DH", and "DH" where there is none. */
export const exactDirhams = (sum: Sum): string =>
  translate('currency', isMissing(sum) ? null : Number(sum).toFixed(2)).trim();

/** "150.50 DH", or nothing. */
export const exactDirhamsIfKnown = (sum: Sum): string => (isMissing(sum) ? '' : exactDirhams(sum));
