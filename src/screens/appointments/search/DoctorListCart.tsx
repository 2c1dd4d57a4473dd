/*
 * Shows a doctor as a row of texts with action buttons beneath. The buttons know nothing of the
 * doctor's id: their handler takes showCalendar alone, and the row adds doctorId before it calls
 * the parent.
 */
import { StyleSheet, View } from 'react-native';
import type { Doctor } from '../../../core/server/records/appointments';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { DoctorActions } from './DoctorActions';
import { DoctorTexts } from './DoctorTexts';

type Props = {
  /**
   * The id is a prop of its own because a favourite keeps it under `id`, not `doctorId`; these
   * four fields are what both kinds of record must share.
   */
  doctor: Pick<Doctor, 'name' | 'speciality' | 'address' | 'hasAgenda'>;
  doctorId: Doctor['doctorId'];
  goToAppointmentCreation: (doctorId: Doctor['doctorId'], showCalendar?: boolean) => void;
};

/** A doctor who was found, or whom the member keeps. */
export const DoctorListCart = ({ doctor, doctorId, goToAppointmentCreation }: Props) => (
  <View style={styles.row}>
    <DoctorTexts {...doctor} />
    <DoctorActions
      hasAgenda={doctor.hasAgenda}
      goToAppointmentCreation={(showCalendar) => goToAppointmentCreation(doctorId, showCalendar)}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    gap: scale(10),
    paddingVertical: scale(14),
    borderBottomWidth: 1,
    borderColor: color.gallery,
  },
});
