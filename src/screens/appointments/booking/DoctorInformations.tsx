/*
 * Decides between the agenda and the way to it, and fits either into `DoctorPage`. The heart is
 * offered to connected users only.
 */
import type { DoctorProfile } from '../../../core/server/records/appointments';
import { useTitleFocus } from '../../../ui/layer/useTitleFocus';
import { DoctorPage } from '../kit/DoctorPage';
import { MainButton } from '../kit/MainButton';
import { Agenda } from './Agenda';
import { FavouriteButton } from './FavouriteButton';
import { OnlineAppointment } from './OnlineAppointment';
import type { Booking } from './useCreateAppointment';

type Props = { booking: Booking; doctor: DoctorProfile };

/** The doctor's profile, and his agenda if he takes appointments online. */
export function DoctorInformations({ booking, doctor }: Props) {
  const { slot } = booking;
  // Both are needed: for a doctor without an agenda, `OnlineAppointment` stays even if the
  // calendar was asked for. The button below the page depends on the same value, so it can't
  // appear without the agenda.
  const isAgendaOpen = doctor.hasAgenda && booking.showCalendar;
  // Follows the opening of the agenda, the only part that receives the ref.
  const titleRef = useTitleFocus(isAgendaOpen);
  return (
    <DoctorPage
      doctor={doctor}
      besideName={
        booking.isConnectedUser && (
          <FavouriteButton isFavourite={doctor.favorite} onPress={booking.addToBookmark} />
        )
      }
      button={
        isAgendaOpen && (
          <MainButton
            title="continue"
            isReady={slot !== null}
            onPress={slot ? booking.openForm : undefined}
          />
        )
      }
    >
      {isAgendaOpen ? (
        <Agenda booking={booking} titleRef={titleRef} />
      ) : (
        <OnlineAppointment hasAgenda={doctor.hasAgenda} openCalendar={booking.openCalendar} />
      )}
    </DoctorPage>
  );
}
