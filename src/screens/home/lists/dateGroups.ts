import type { TextKey } from '../../../core/i18n/translate';
import { dateToString } from '../../../core/tables/dates';

export type DateGroup<Item> = { title: TextKey; data: Item[] };

/** Days of the calendar back from today, the latest and the earliest of each group. */
const groups: [title: TextKey, latest: number, earliest: number][] = [
  ['pec_today_pec', 0, 0],
  ['pec_yesterday_pec', 1, 1],
  ['pec_week_pec', 2, 7],
  ['pec_older_pec', 8, Number.POSITIVE_INFINITY],
];

/** Counts days from a fixed one, whatever the hour and the clock change; not a number without a date. */
function dayNumber(date: string): number {
  const [day, month = Number.NaN, year = Number.NaN] = date.split('/').map(Number);
  return Date.UTC(year, month - 1, day) / 86_400_000;
}

/**
 * The items by the age of their date ("DD/MM/YYYY"), in the order that they came. Those of a later
 * day than today, or without a date, are in no group.
 */
export function dateGroups<Item>(
  items: readonly Item[],
  dateOf: (item: Item) => string | null | undefined,
  today = dateToString(new Date()),
): DateGroup<Item>[] {
  const ageOf = (item: Item) => dayNumber(today) - dayNumber(dateOf(item) ?? '');
  const aged = items.map((item) => ({ item, age: ageOf(item) }));
  return groups
    .map(([title, latest, earliest]) => ({
      title,
      data: aged.filter(({ age }) => age >= latest && age <= earliest).map(({ item }) => item),
    }))
    .filter(({ data }) => data.length > 0);
}
