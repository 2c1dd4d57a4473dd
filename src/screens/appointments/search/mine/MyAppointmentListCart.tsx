/*
 * Draws one appointment in a list: the doctor's texts, then the day, time and status if the date
 * can be read, then a single button. The card doesn't know whether the appointment is to come or
 * past; the caller settles that by the label and the handler it passes.
 */
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '../../../../core/i18n/translate';
import type { Appointment } from '../../../../core/server/records/appointments';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { AppointmentTimeCart } from '../../kit/AppointmentTimeCart';
import { getDateAndTime } from '../../kit/days';
import { OutlinedButton } from '../../kit/OutlinedButton';
import { DoctorTexts } from '../DoctorTexts';

type Props = {
  appointment: Appointment;
  /** What the button says and does. */
  action: TextKey;
  goToDetail: () => void;
};

export function MyAppointmentListCart({ appointment, action, goToDetail }: Props) {
  // Falsy for a date that can't be read, such as 'bientôt'. The status goes too then, because it
  // is drawn inside the same block as the time.
  const start = getDateAndTime(appointment.date);
  return (
    <View style={styles.row}>
      <DoctorTexts
        name={appointment.doctorName}
        speciality={appointment.doctorSpeciality}
        address={appointment.doctorAddress}
      />
      {start && (
        <AppointmentTimeCart time={start.time} date={start.dateModel} status={appointment.state} />
      )}
      <OutlinedButton label={action} onPress={goToDetail} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: scale(12),
    paddingVertical: scale(16),
    borderBottomWidth: 1,
    borderColor: color.gallery,
  },
});
