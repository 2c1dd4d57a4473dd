import DateTimePicker from '@react-native-community/datetimepicker';
import type { SystemDayPicker as Type } from './types';

/**
 * The wheels tell a moment, at the hour that they were given. In an old summer it can be an hour off:
 * this code knows only how far the phone's clock is from Greenwich today. At noon it stays the same day.
 */
const noonOf = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), 12);

/** The wheels: the one form of the system's picker that keeps to the given language throughout. */
export const SystemDayPicker: Type = ({ day, earliest, latest, onChange }) => (
  <DateTimePicker
    mode="date"
    display="spinner"
    locale="fr"
    themeVariant="light"
    textColor="black"
    value={noonOf(day)}
    minimumDate={noonOf(earliest)}
    maximumDate={noonOf(latest)}
    onValueChange={(_, picked) => onChange(picked)}
    // Their width is their own: where the dialog is narrower, the year would be cut off.
    style={{ alignSelf: 'center' }}
  />
);
