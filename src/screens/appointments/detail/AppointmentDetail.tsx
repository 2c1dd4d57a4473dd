/*
 * Puts the details of one appointment on a titled page whose `back` pops this screen; without
 * `data` the page stays empty below its title.
 */
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { TitledPage } from '../../../ui/pages/TitledPage';
import { AppointmentInformations } from './AppointmentInformations';

export const AppointmentDetail = ({ componentId, data }: ScreenProps<'AppointmentDetail'>) => (
  <TitledPage title="my_appointment_screen_title" leftTitle back={() => pop(componentId)}>
    {data && <AppointmentInformations appointmentDetail={data} />}
  </TitledPage>
);
