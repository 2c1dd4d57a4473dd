import { translate } from '../../../core/i18n/translate';
import { nullableText } from '../../../ui/basics/nullableText';

/** As the servers send it: nothing is rounded or added up. */
type Sum = number | null | undefined;

/** A sum in dirhams; an empty one reads "-". */
export function sumText(sum: Sum): string | undefined {
  const text = nullableText(sum);
  return typeof text === 'number' ? translate('currency', text) : text;
}

/** The same where the unit stands in any case. */
export const sumWithUnit = (sum: Sum): string => translate('currency', nullableText(sum)).trim();

/** The same among the services of a folder, where zero stands without a unit. */
export const serviceSumText = (sum: Sum) => (sum === 0 ? '0' : sumText(sum));
