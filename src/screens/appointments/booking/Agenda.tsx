/*
 * Shows a title, a short text, the calendar and, once there is a slot, the chosen time. It holds
 * no state: taps go to `booking`, and what they change comes back through its fields.
 */
import type { Ref } from 'react';
import { type HostInstance, StyleSheet, Text } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { SectionTitle } from '../kit/SectionTitle';
import { CalendarCard } from './CalendarCard';
import { ChosenSlot } from './ChosenSlot';
import type { Booking } from './useCreateAppointment';

/**
 * `titleRef` is made by `DoctorInformations` and put on the section title here. `getDoctorAgenda`
 * serves both a tap on a day and a second try for the same day, so it has to bear being called
 * again with the day already chosen.
 */
type Props = { booking: Booking; titleRef: Ref<HostInstance> };

/** Where the day and the time of the appointment are chosen. */
export const Agenda = ({ booking, titleRef }: Props) => (
  <>
    <SectionTitle ref={titleRef}>
      {translate('doctor_detail_screen_take_appontment_calendar_title')}
    </SectionTitle>
    <Text style={styles.text}>
      {translate('doctor_detail_screen_take_appontment_calendar_description')}
    </Text>
    <CalendarCard
      selectedCalendar={booking.selectedCalendar}
      calendarTimesList={booking.calendarTimesList}
      selectedTime={booking.selectedTime}
      isLoading={booking.pending.has('agenda')}
      onSelectCalendar={booking.getDoctorAgenda}
      onSelectTime={booking.selectTime}
    />
    {booking.slot && <ChosenSlot slot={booking.slot} />}
  </>
);

const styles = StyleSheet.create({
  text: {
    ...text.detail,
    lineHeight: scale(20),
  },
});
