/*
 * Chooses what to show from the `view` that the hook holds: profile, form or the page that closes
 * the booking. The hook owns the data and the steps between the views, and this component only
 * hands them down. The popup for leaving, the survey, the waiting sign and the errors lie beside
 * the page, so they can appear over whichever view is open.
 */
import { StyleSheet, View } from 'react-native';
import { PopUpIconNames } from '../../../assets/popups/PopUpIconNames';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { LoadingIndicator } from '../../../ui/basics/LoadingIndicator';
import { ErrorApiModal } from '../../../ui/errors/ErrorApiModal';
import { Settling } from '../../../ui/layer/Settling';
import { useTitleFocus } from '../../../ui/layer/useTitleFocus';
import { TitledPage } from '../../../ui/pages/TitledPage';
import { LSModal } from '../../../ui/popups/LSModal';
import { AppointmentForm } from './AppointmentForm';
import { AppointmentSent } from './AppointmentSent';
import { DoctorInformations } from './DoctorInformations';
import { type CreateAppointmentProps, useCreateAppointment } from './useCreateAppointment';

/** A doctor's profile, and the way to an appointment: for members and for visitors. */
export function CreateAppointment(props: CreateAppointmentProps) {
  const booking = useCreateAppointment(props);
  // `doctorDetail` and `slot` can be null, so each view is drawn only once it has what it needs; a
  // "sent" without them falls back to the titled page. `pending` is asked by name: "profile" wraps
  // the page's content, "booking" stands over the whole screen, and "agenda" is left to the
  // calendar.
  const { view, doctorDetail, slot, pending, errorApiResponse } = booking;
  // Called ahead of the choice between the pages, as a hook must run on every render. The ref
  // reaches only the titled page.
  const titleRef = useTitleFocus(view);

  return (
    <View style={styles.screen}>
      {view === 'sent' && doctorDetail && slot ? (
        <AppointmentSent doctor={doctorDetail} slot={slot} callback={booking.finish} />
      ) : (
        <TitledPage
          title={view === 'form' ? 'doctor_detail_screen_form_title' : 'doctor_detail_screen_title'}
          titleRef={titleRef}
          leftTitle
          back={booking.onBackPressed}
        >
          <LoadingIndicator isLoading={pending.has('profile')}>
            {view === 'form' && doctorDetail && slot && (
              <AppointmentForm
                booking={booking}
                doctor={doctorDetail}
                slot={slot}
                componentId={props.componentId}
              />
            )}
            {view === 'profile' && doctorDetail && (
              <DoctorInformations booking={booking} doctor={doctorDetail} />
            )}
          </LoadingIndicator>
        </TitledPage>
      )}
      <Settling key={`${view} ${booking.showCalendar}`} />
      <LSModal
        showModal={booking.showPopupCanceling}
        svgIcon
        svgIconName={PopUpIconNames.rereIconForCanceling}
        svgWidth={scale(30)}
        svgHeight={scale(30)}
        SvgColor={color.carnation}
        title={translate('doctor_detail_screen_canceling_title')}
        infoText={translate('doctor_detail_screen_canceling_description')}
        firstButton={translate('yes')}
        firstButtonFunction={() => {
          // "Yes" first runs all that "no" runs, and then leaves, so both answers deal with the
          // popup in the same way.
          booking.stay();
          booking.leave();
        }}
        firstButtonColor={color.carnation}
        secondButton={translate('no')}
        secondButtonFunction={booking.stay}
        secondButtonColor={color.forestGreen}
      />
      {booking.survey}
      <LoadingIndicator isLoading={pending.has('booking')} />
      <ErrorApiModal
        errorApiResponse={errorApiResponse}
        show={errorApiResponse.showAlert}
        callback={booking.closeError}
      />
    </View>
  );
}

/**
 * Fills the screen and gives both kinds of page the same white ground.
 */
const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.white } });
