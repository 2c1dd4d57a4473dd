/*
 * Lays out one appointment inside `DoctorPage`: its status in words, the time card, the reason
 * and, if there is one, the commentary. The record is flat, so `doctorOf` first picks out the
 * doctor's fields, while the state code goes through `appointmentStatusMapping` and the date text
 * through `getDateAndTime`. Nothing is fetched or changed here.
 */
import { StyleSheet, Text } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import type { Appointment } from '../../../core/server/records/appointments';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { AppointmentTimeCart } from '../kit/AppointmentTimeCart';
import { appointmentStatusMapping } from '../kit/appointmentStatus';
import { DoctorPage } from '../kit/DoctorPage';
import { getDateAndTime } from '../kit/days';
import { SectionTitle } from '../kit/SectionTitle';

/**
 * Renames the `doctor…` fields to the names `DoctorPage` reads, which are those of a doctor's
 * profile.
 */
const doctorOf = (appointment: Appointment) => ({
  name: appointment.doctorName,
  speciality: appointment.doctorSpeciality,
  address: appointment.doctorAddress,
  phone: appointment.doctorPhone,
  latitude: appointment.doctorLatitude,
  longitude: appointment.doctorLongitude,
});

/** With whom and when the appointment is, what has become of it, and what it is for. */
export function AppointmentInformations({ appointmentDetail }: { appointmentDetail: Appointment }) {
  const { date, state, reason, commentary } = appointmentDetail;
  // Undefined for an empty or unreadable date: the time card is then left out and the rest still
  // shows. "2026-12-21 09:30:00" gives the time "09:30" and the day "2026-12-21".
  const start = getDateAndTime(date);
  const { statusTitle, statusDescription } = appointmentStatusMapping(state);
  return (
    <DoctorPage doctor={doctorOf(appointmentDetail)}>
      <SectionTitle>{statusTitle}</SectionTitle>
      <Text style={styles.text}>{statusDescription}</Text>
      {start && <AppointmentTimeCart time={start.time} date={start.dateModel} status={state} />}
      <Divider height={1} color={color.alto} />
      <SectionTitle>{translate('my_appointment_reason')}</SectionTitle>
      <Text style={[styles.text, styles.box, font.bold]}>{reason}</Text>
      {!!commentary && (
        <>
          <SectionTitle>{translate('my_appointment_commentary')}</SectionTitle>
          <Text style={[styles.text, styles.box]}>{commentary}</Text>
        </>
      )}
      <Divider height={1} color={color.alto} />
    </DoctorPage>
  );
}

const styles = StyleSheet.create({
  text: {
    ...text.paragraph,
    lineHeight: scale(21),
  },
  box: { padding: scale(14), borderRadius: scale(10), backgroundColor: color.concrete },
});
