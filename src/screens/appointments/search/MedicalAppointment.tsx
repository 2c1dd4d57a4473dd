/*
 * Holds the whole doctor search on one screen: first the form, then the map once a search has
 * found somebody. useDoctorSearch supplies the state that decides between the two, and
 * useMyDoctors the member's own lists. The sheets for the pressed doctor, the appointments and the
 * favourites are mounted beside both views and opened through refs. They lead to the next screens
 * through the two goTo functions, which close sheets before they navigate.
 */
import { useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { translate } from '../../../core/i18n/translate';
import { navigate, navigationType, pop, type ScreenProps } from '../../../core/navigation/navigate';
import { ScreenNames } from '../../../core/navigation/ScreenNames';
import { useRequests } from '../../../core/requests/useRequests';
import type { Appointment, Doctor } from '../../../core/server/records/appointments';
import { maintenanceModuleNames } from '../../../core/services/maintenanceModuleNames';
import { ModuleGate } from '../../../shared/maintenance/ModuleGate';
import { PermissionAlert } from '../../../shared/map/PermissionAlert';
import { BackgroundImage } from '../../../ui/basics/BackgroundImage';
import { LoadingIndicator } from '../../../ui/basics/LoadingIndicator';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { RequestError } from '../../../ui/errors/RequestError';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { LHHeader } from '../../../ui/headers/LHHeader';
import { Settling } from '../../../ui/layer/Settling';
import { useTitleFocus } from '../../../ui/layer/useTitleFocus';
import { DoctorsMapView } from './DoctorsMapView';
import { FavoriteList } from './mine/FavoriteList';
import { MyAppointmentsList } from './mine/MyAppointmentsList';
import { MyDoctorsButtons, type MyList } from './mine/MyDoctorsButtons';
import { RbsheetDoctorCard } from './RbsheetDoctorCard';
import { SearchScreen } from './SearchScreen';
import { useDoctorSearch } from './useDoctorSearch';
import { useMyDoctors } from './useMyDoctors';
import { useReferentials } from './useReferentials';

/** Finds a doctor and leads to his agenda. Members have their appointments and favourites here. */
export const MedicalAppointment = ({ componentId }: ScreenProps) => (
  <ModuleGate module={maintenanceModuleNames.appointment} componentId={componentId}>
    <DoctorFinder componentId={componentId} />
  </ModuleGate>
);

function DoctorFinder({ componentId }: { componentId: string }) {
  // One tracker shared by the referentials and the search: its isLoading drives the loading
  // indicator and its error the dialog, whichever of the two it came from.
  const requests = useRequests();
  const referentials = useReferentials(requests);
  // `search` holds what the hook returns besides its state: the actions, the map moves, the
  // position and the ref of the details sheet. `search.search` is the action that starts a search.
  const { state, ...search } = useDoctorSearch(requests);
  const mine = useMyDoctors();
  // Tells the header buttons which list is open. It doesn't open anything: the sheets are opened
  // through their refs, so both have to change together, and onClose of either sheet sets this
  // back to null.
  const [openList, setOpenList] = useState<MyList | null>(null);
  const favourites = useRef<BottomSheetHandle>(null);
  const appointments = useRef<BottomSheetHandle>(null);
  const { showMapScreen, found } = state;
  // Gets the same flag that switches the title's text, so the hook sees each change between form
  // and map.
  const titleRef = useTitleFocus(showMapScreen);

  // Leaves the whole screen. The back arrow does this from the form only; on the map it returns to
  // the form.
  const leave = () => pop(componentId);

  // Shared by the map's list, the doctor card and both of the member's lists, so it can't know
  // which sheet it was called from. It closes the three whose refs are held here; the optional
  // call skips a ref that is not set.
  function goToAppointmentCreation(doctorId: Doctor['doctorId'], showCalendar?: boolean) {
    for (const sheet of [search.details, favourites, appointments]) sheet.current?.close();
    // A missing showCalendar counts as false and is tagged as a look at the profile; only true is
    // tagged as taking an appointment.
    fireTag(showCalendar ? AnalyticsTags.appointment_taking : AnalyticsTags.appointment_see_profil);
    // What follows componentId is handed over by position, so the order must match what the target
    // screen expects. The two load functions go along so that the screen can have the member's
    // appointments and favourites loaded again.
    navigate(
      navigationType.push,
      ScreenNames.createAppointment,
      componentId,
      doctorId,
      showCalendar,
      mine.appointments.load,
      mine.favourites.load,
    );
  }

  // Hands over the whole appointment rather than an id. Just the appointments sheet is closed, as
  // it is the one this function is passed to.
  function goToAppointmentDetail(appointment: Appointment) {
    appointments.current?.close();
    navigate(navigationType.push, ScreenNames.appointmentDetail, componentId, appointment);
  }

  // Built once and spread into both the form and the map, so the two show the same choices and
  // call the same actions.
  const criteria = {
    referentials,
    selectedSpeciality: state.selectedSpeciality,
    place: state.place,
    selectSpeciality: search.selectSpeciality,
    selectCity: search.selectCity,
    onArroundMePressed: search.onArroundMePressed,
  };

  // The title and the arrow follow showMapScreen alone, but the map also needs `found`, which can
  // be null; without it the form is shown. Settling has the flag as its key, so React mounts it
  // anew at each switch. The header buttons appear for connected members only, and their number of
  // upcoming appointments stays undefined until the list is known.
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <BackgroundImage />
      <LHHeader
        title={translate(
          showMapScreen
            ? 'medical_appointment_maps_screen_title'
            : 'medical_appointment_search_screen_title',
        )}
        titleRef={titleRef}
        additionalStyles={styles.header}
        leftTitle
        leftIcons={<BackArrow size={22} onPress={showMapScreen ? search.backToSearch : leave} />}
        rightIcons={
          mine.isConnectedUser && (
            <MyDoctorsButtons
              open={openList}
              upcoming={mine.appointments.known?.upcoming?.length}
              showFavourites={() => {
                fireTag(AnalyticsTags.appointment_favorites);
                setOpenList('favourites');
                favourites.current?.open();
              }}
              showAppointments={() => {
                fireTag(AnalyticsTags.appointment_my_appointments);
                setOpenList('appointments');
                appointments.current?.open();
              }}
            />
          )
        }
      />
      <LoadingIndicator isLoading={requests.isLoading}>
        {showMapScreen && found ? (
          <DoctorsMapView
            {...criteria}
            found={found}
            moves={search.moves}
            selectedDoctor={state.selectedDoctor}
            selectDoctor={search.selectDoctor}
            goToAppointmentCreation={goToAppointmentCreation}
            back={search.backToSearch}
          />
        ) : (
          <SearchScreen
            {...criteria}
            doctorsListIsEmpty={state.doctorsListIsEmpty}
            search={search.search}
          />
        )}
      </LoadingIndicator>
      <Settling key={String(showMapScreen)} />
      <RbsheetDoctorCard
        ref={search.details}
        doctor={state.selectedDoctor}
        closeRbsheet={search.closeRbsheet}
        goToAppointmentCreation={goToAppointmentCreation}
      />
      <MyAppointmentsList
        ref={appointments}
        onClose={() => setOpenList(null)}
        appointments={mine.appointments}
        goToAppointmentDetail={goToAppointmentDetail}
        goToDoctorDetail={goToAppointmentCreation}
      />
      <FavoriteList
        ref={favourites}
        onClose={() => setOpenList(null)}
        favourites={mine.favourites}
        goToDoctorDetail={goToAppointmentCreation}
      />
      <PermissionAlert {...search.position.alert} />
      <RequestError
        requests={requests}
        callback={() => {
          // The error is hidden in either case. If a search fails after the specialities were
          // loaded, the member stays and can try again; if their list is empty, the screen is
          // left.
          requests.hideError();
          // Without the lists there is nothing to do here; without a city alone there is.
          if (referentials.specialities.length === 0) leave();
        }}
      />
    </View>
  );
}

/**
 * The map page is drawn after the header and reaches up behind it through a negative margin, so
 * without zIndex it would cover the header's lower edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Over the map, which starts behind it.
  header: { zIndex: 1 },
});
