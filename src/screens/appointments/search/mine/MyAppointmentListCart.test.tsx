/*
 * Renders one appointment card per case and compares the time, status and date texts it shows, in
 * the order they stand on the card. Each case overrides some fields of one shared appointment.
 */
import { render, screen } from '@testing-library/react';
import type { Appointment } from '../../../../core/server/records/appointments';
import { MyAppointmentListCart } from './MyAppointmentListCart';

const appointment: Appointment = {
  doctorId: 301,
  doctorName: 'Dr Amina Benjelloun',
  doctorSpeciality: 'Cardiologie',
  doctorAddress: '3, rue des Orangers, Casablanca',
  date: '2024-06-03 09:30:00',
  state: 'AM',
  reason: 'Consultation',
};

test.each<[string, Partial<Appointment>, string[]]>([
  ['says when it is and what became of it', {}, ['09:30', 'Annulé', 'Lundi, 3 Juin 2024']],
  [
    'counts a status that the app does not know as waiting',
    { state: 'XX' as never },
    ['09:30', 'En attente', 'Lundi, 3 Juin 2024'],
  ],
  ['says nothing of a status without one', { state: undefined }, ['09:30', 'Lundi, 3 Juin 2024']],
  ['leaves out a time that cannot be read', { date: 'bientôt' }, []],
])('an appointment %s', (_, changes, line) => {
  render(
    <MyAppointmentListCart
      appointment={{ ...appointment, ...changes }}
      action="my_appointment_show_detail_button"
      goToDetail={() => undefined}
    />,
  );
  // The pattern takes whole texts: a time, one of two status labels, or whatever ends in four
  // digits, as the date does. The query gives an empty array when nothing matches, which the
  // unreadable date relies on.
  const shown = screen.queryAllByText(/^(\d\d:\d\d|Annulé|En attente|.*\d{4})$/);
  expect(shown.map(({ textContent }) => textContent)).toEqual(line);
  expect(screen.getByText('Dr Amina Benjelloun')).toBeTruthy();
});
