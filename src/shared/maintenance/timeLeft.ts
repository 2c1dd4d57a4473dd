const addZeroIfNeeded = (number: number) => String(number).padStart(2, '0');

/**
 * Writes a time into a template such as "{d}j {h}h {m}m {s}s". On the last day a blank stands for
 * the days.
 */
export function millisecondsToString(milliseconds: number, format: string): string {
  const seconds = Math.floor(Math.max(milliseconds, 0) / 1000);
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  return (days === 0 ? format.replace(/\{d\}\S*/, ' ') : format.replace('{d}', String(days)))
    .replace('{h}', String(hours % 24))
    .replace('{m}', addZeroIfNeeded(minutes % 60))
    .replace('{s}', addZeroIfNeeded(seconds % 60));
}
