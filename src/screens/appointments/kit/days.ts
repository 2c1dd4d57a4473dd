import dayjs, { type Dayjs } from 'dayjs';
import { type TextKey, translate } from '../../../core/i18n/translate';

/** A day in the words of the app's language. */
export type CalendarDay = {
  dayName: string;
  nameMonth: string;
  dayYear: string;
  /** Of the month, without a leading zero. */
  dayDay: string;
  namedMonthWithYear: string;
  /** "YYYY-MM-DD": what the servers call it, and what tells it from other days. */
  dayValue: string;
};

/** What one page of the agenda shows. */
export type CalendarMonth = { month: string; days: CalendarDay[] };

const bookableDays = 60;

const dayNames: readonly TextKey[] = [
  'calendar_monday',
  'calendar_tuesday',
  'calendar_wednesday',
  'calendar_thursday',
  'calendar_friday',
  'calendar_saturday',
  'calendar_sunday',
];

const monthNames: readonly TextKey[] = [
  'calendar_january',
  'calendar_february',
  'calendar_march',
  'calendar_april',
  'calendar_may',
  'calendar_june',
  'calendar_july',
  'calendar_august',
  'calendar_september',
  'calendar_october',
  'calendar_november',
  'calendar_december',
];

/** From 1, a Monday, to 7. */
const isoWeekdayToDayName = (weekday: number) => translate(dayNames[weekday - 1]!);

/** From 1 to 12. */
const isoMonthToMonthName = (month: number) => translate(monthNames[month - 1]!);

function calendarDayOf(day: Dayjs): CalendarDay {
  const nameMonth = isoMonthToMonthName(day.month() + 1);
  const dayYear = day.format('YYYY');
  return {
    dayName: isoWeekdayToDayName(day.day() || 7),
    nameMonth,
    dayYear,
    dayDay: day.format('D'),
    namedMonthWithYear: `${nameMonth} ${dayYear}`,
    dayValue: day.format('YYYY-MM-DD'),
  };
}

/** The days that can be booked, today first. */
const getDates = (today: Date) =>
  Array.from({ length: bookableDays }, (_, days) => dayjs(today).add(days, 'day'));

/** The same by month. These are two or three: their number can change at midnight. */
export function datesList(today = new Date()): CalendarMonth[] {
  const months: CalendarMonth[] = [];
  for (const day of getDates(today).map(calendarDayOf)) {
    const month = day.namedMonthWithYear;
    if (months.at(-1)?.month !== month) months.push({ month, days: [] });
    months.at(-1)!.days.push(day);
  }
  return months;
}

/** ISO 8601, with a blank or a T before the time, and a zone or none. */
const dateAndTime =
  /^(\d{4}-\d\d-\d\d)[ T](\d\d:\d\d)(?::\d\d(?:\.\d+)?)?(?:(Z)|([+-]\d\d):?(\d\d)?)?$/;

/** When an appointment is, by the phone's clock; undefined for a text that names no date and time. */
export function getDateAndTime(
  date: string | null | undefined,
): { dateModel: CalendarDay; time: string } | undefined {
  const parts = dateAndTime.exec(date ?? '');
  if (!parts) return undefined;
  const [, day, time, utc = '', hours, minutes = '00'] = parts;
  const zone = hours ? `${hours}:${minutes}` : utc;
  const start = dayjs(new Date(`${day}T${time}${zone}`));
  if (!start.isValid()) return undefined;
  return { dateModel: calendarDayOf(start), time: start.format('HH:mm') };
}
