import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import type { Appointment } from '../../../core/server/records/appointments';
import { TitledPage } from '../../../ui/pages/TitledPage';
import { AppointmentInformations } from './AppointmentInformations';

/** `data`: the appointment, from the member's list or as a notification carries it. */
export const AppointmentDetail = ({ componentId, data }: ScreenProps<Appointment>) => (
  <TitledPage title="my_appointment_screen_title" leftTitle back={() => pop(componentId)}>
    {data && <AppointmentInformations appointmentDetail={data} />}
  </TitledPage>
);
