import type { Dayjs } from 'dayjs';
import type { Bounds } from './days';

/** What the pages of the calendar have in common: days, months and years to choose from. */
export type PageProps = {
  day: Dayjs;
  bounds: Bounds;
  leadsFocus: boolean;
  onChoose: (day: Dayjs) => void;
};
