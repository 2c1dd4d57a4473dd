import type { TextKey } from '../../../../core/i18n/translate';
import { dates, type PastPeriod, pastPeriodOf } from '../../../../core/tables/dates';

type DateGroup<Item> = { title: TextKey; data: Item[] };

const groups: [title: TextKey, PastPeriod][] = [
  ['pec_today_pec', dates.today],
  ['pec_yesterday_pec', dates.yesterday],
  ['pec_week_pec', dates.thisWeek],
  ['pec_older_pec', dates.older],
];

/**
 * The items by the age of their date ("DD/MM/YYYY"), in the order that they came. Those of a later
 * day than today, or without a date, are in no group.
 */
export function dateGroups<Item>(
  items: readonly Item[],
  dateOf: (item: Item) => string | null | undefined,
  today: string,
): DateGroup<Item>[] {
  const aged = items.map((item) => ({ item, age: pastPeriodOf(dateOf(item), today) }));
  return groups
    .map(([title, period]) => ({
      title,
      data: aged.filter(({ age }) => age === period).map(({ item }) => item),
    }))
    .filter(({ data }) => data.length > 0);
}
