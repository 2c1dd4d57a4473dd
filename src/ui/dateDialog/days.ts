import dayjs, { type Dayjs } from 'dayjs';
import 'dayjs/locale/fr';

export type Bounds = { earliest: Date; latest: Date };

/** The calendar speaks French whatever the language of the app. */
export const inFrench = (day: Date | Dayjs, pattern: string) =>
  dayjs(day).locale('fr').format(pattern);

/** The day itself, or the nearest one on offer. */
export function within(day: Dayjs, { earliest, latest }: Bounds): Date {
  if (day.isBefore(earliest, 'day')) return earliest;
  if (day.isAfter(latest, 'day')) return latest;
  return day.toDate();
}

/** Whether a day, month or year has a day on offer. */
export const isOffered = (day: Dayjs, unit: 'day' | 'month' | 'year', bounds: Bounds) =>
  !day.isBefore(bounds.earliest, unit) && !day.isAfter(bounds.latest, unit);

/** The days of a month in weeks from Monday to Sunday; null where another month has the day. */
export function weeksOf(day: Dayjs): (Dayjs | null)[][] {
  const first = day.startOf('month');
  const before = (first.day() + 6) % 7;
  const count = Math.ceil((before + first.daysInMonth()) / 7);
  return Array.from({ length: count }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const place = first.add(week * 7 + weekday - before, 'day');
      return place.isSame(first, 'month') ? place : null;
    }),
  );
}

/** Every year on offer, the latest first. */
export const yearsOf = ({ earliest, latest }: Bounds) =>
  Array.from(
    { length: latest.getFullYear() - earliest.getFullYear() + 1 },
    (_, back) => latest.getFullYear() - back,
  );
