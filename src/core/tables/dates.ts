import dayjs from 'dayjs';

/** The servers' date pattern and the period keys of the list filters. */
export const dates = {
  dayMonthYear: 'DD/MM/YYYY',
  all: 'All',
  today: 'Today',
  yesterday: 'Testerday',
  thisWeek: 'This week',
  older: 'Older',
} as const;

export type PeriodKey = 'All' | 'Today' | 'Testerday' | 'This week' | 'Older';

type Period = { startDate: string; endDate: string } | { startDate: null; endDate: null };

/** First and last day of a period, counted back from today in days. */
const periods: Partial<Record<string, [start: number, end: number]>> = {
  [dates.today]: [0, 0],
  [dates.yesterday]: [1, 1],
  [dates.thisWeek]: [7, 1],
  [dates.older]: [365, 7],
};

/** The bounds of a period as "MM/DD/YYYY" on the phone's calendar; none for every other key. */
export function dateKeyToDateValue(key: string): Period {
  const period = periods[key];
  if (!period) return { startDate: null, endDate: null };
  const day = (back: number) => dayjs().subtract(back, 'day').format('MM/DD/YYYY');
  return { startDate: day(period[0]), endDate: day(period[1]) };
}

const rearrange = (text: string, separator: string, order: number[], joint: string) => {
  const parts = text.split(separator);
  return order.map((position) => parts[position]).join(joint);
};

/** "DD/MM/YYYY" to "MM/DD/YYYY" and back. */
export const apiStringDateToDate = (date: string) => rearrange(date, '/', [1, 0, 2], '/');

/** "DD/MM/YYYY" to "YYYY-MM-DD". */
export const apiStringDateToIsoDate = (date: string) => rearrange(date, '/', [2, 1, 0], '-');

/** "DD/MM/YYYY" to "DD-MM-YYYY". */
export const formatLocalSlashDateToDashDate = (date: string) =>
  rearrange(date, '/', [0, 1, 2], '-');

/** "DD-MM-YYYY" to "DD/MM/YYYY". */
export const formatDashDateToApiDate = (date: string) => rearrange(date, '-', [0, 1, 2], '/');

/** "DD-MM-YYYY" to "YYYY-MM-DD". */
export const formatDashDateToIsoDate = (date: string) => rearrange(date, '-', [2, 1, 0], '-');

/** "MM/DD/YYYY" to "YYYY-MM-DD". */
export const formatSlashDateToDashDate = (date: string) => rearrange(date, '/', [2, 0, 1], '-');

/** The local day of a date as "DD/MM/YYYY". */
export const dateToString = (date: Date) => dayjs(date).format(dates.dayMonthYear);

export type PastPeriod = Exclude<PeriodKey, 'All'>;

/** The latest and the earliest day of each, back from today. Unlike those of filters, none overlap. */
const pastPeriods: [PastPeriod, latest: number, earliest: number][] = [
  [dates.today, 0, 0],
  [dates.yesterday, 1, 1],
  [dates.thisWeek, 2, 7],
  [dates.older, 8, Number.POSITIVE_INFINITY],
];

/** Counts days from a fixed one, whatever the hour and the clock change; not a number without a date. */
function dayNumber(date: string): number {
  const [day, month = Number.NaN, year = Number.NaN] = date.split('/').map(Number);
  return Date.UTC(year, month - 1, day) / 86_400_000;
}

/** How lists call a day ("DD/MM/YYYY"); nothing for a later one than today, or for no date. */
export function pastPeriodOf(
  date: string | null | undefined,
  today = dateToString(new Date()),
): PastPeriod | undefined {
  const age = dayNumber(today) - dayNumber(date ?? '');
  return pastPeriods.find(([, latest, earliest]) => age >= latest && age <= earliest)?.[0];
}
