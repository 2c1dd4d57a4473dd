import type { ComponentType } from 'react';

export type DayPickerProps = {
  day: Date;
  /** The first and last day on offer. */
  earliest: Date;
  latest: Date;
  onChange: (day: Date) => void;
};

/** What the phone itself picks a day with, in French; null where it has nothing that speaks it. */
export type SystemDayPicker = ComponentType<DayPickerProps> | null;
