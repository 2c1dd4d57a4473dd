import type { TextKey } from '../../../../core/i18n/translate';
import { dates, type PastPeriod, pastPeriodOf } from '../../../../core/tables/dates';

type DateGroup<Item> = { title?: TextKey; data: Item[] };

const undated = 'undated';

const groups: [title: TextKey | undefined, PastPeriod | typeof undated][] = [
  [undefined, undated],
  ['pec_today_pec', dates.today],
  ['pec_yesterday_pec', dates.yesterday],
  ['pec_week_pec', dates.thisWeek],
  ['pec_older_pec', dates.older],
];

/**
 * The items by the age of their date ("DD/MM/YYYY"), in the order that they came. Those without one
 * are the first: the insurer has yet to receive them. Those of a later day than today are in no group.
 */
export function dateGroups<Item>(
  items: readonly Item[],
  dateOf: (item: Item) => string | null | undefined,
  today: string,
): DateGroup<Item>[] {
  const ageOf = (date: string | null | undefined) => (date ? pastPeriodOf(date, today) : undated);
  const aged = items.map((item) => ({ item, age: ageOf(dateOf(item)) }));
  return groups
    .map(([title, period]) => ({
      title,
      data: aged.filter(({ age }) => age === period).map(({ item }) => item),
    }))
    .filter(({ data }) => data.length > 0);
}
