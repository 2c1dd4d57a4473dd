import DateTimePicker from '@react-native-community/datetimepicker';
import type { SystemDayPicker as Type } from './types';

/** The wheels: the one form of the system's picker that keeps to the given language throughout. */
export const SystemDayPicker: Type = ({ day, earliest, latest, onChange }) => (
  <DateTimePicker
    mode="date"
    display="spinner"
    locale="fr"
    themeVariant="light"
    textColor="black"
    value={day}
    minimumDate={earliest}
    maximumDate={latest}
    onValueChange={(_, picked) => onChange(picked)}
  />
);
