import type { TextKey } from '../../../core/i18n/translate';
import { dates, type PastPeriod, pastPeriodOf } from '../../../core/tables/dates';

const words: Record<PastPeriod, TextKey> = {
  [dates.today]: 'pec_date_filter_today',
  [dates.yesterday]: 'pec_date_filter_yesterday',
  [dates.thisWeek]: 'pec_date_filter_week',
  [dates.older]: 'pec_date_filter_older',
};

/** When a request was made ("DD/MM/YYYY"), in a word; nothing for a day that is still to come. */
export function mapDateToStatment(date: string | null | undefined): TextKey | undefined {
  const period = pastPeriodOf(date);
  return period && words[period];
}
