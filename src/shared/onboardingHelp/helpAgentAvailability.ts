type Hours = { from: number; until: number };

const week: Hours = { from: 8, until: 18 };
const saturday: Hours = { from: 9, until: 13 };

/** By weekday, from Sunday on. */
const openingHours = [null, week, week, week, week, week, saturday];

/** Whether the call centre answers now, by the phone's own clock and time zone. */
export function helpAgentAvailability(now = new Date()): boolean {
  const hours = openingHours[now.getDay()];
  if (!hours) return false;
  const at = (hour: number) => new Date(now).setHours(hour, 0, 0, 0);
  return now.getTime() > at(hours.from) && now.getTime() < at(hours.until);
}
