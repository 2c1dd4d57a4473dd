import { useReducer } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import type { Requests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import type { Doctor } from '../../../core/server/records/appointments';
import { useDetailsSheet } from '../../../shared/map/useDetailsSheet';
import { useMapMoves } from '../../../shared/map/useMapMoves';
import { usePosition } from '../../../shared/map/usePosition';
import { type Found, type Place, positionOf } from './doctorSearch';

type State = {
  selectedSpeciality: string | null;
  /** Where the next search looks. */
  place: Place | null;
  /** The last search that the servers have answered. */
  found: Found | null;
  /** Nobody was found from the search page. */
  doctorsListIsEmpty: boolean;
  showMapScreen: boolean;
  /** Whose sheet is open, or about to be. */
  selectedDoctor: Doctor | null;
};

const initialState: State = {
  selectedSpeciality: null,
  place: null,
  found: null,
  doctorsListIsEmpty: false,
  showMapScreen: false,
  selectedDoctor: null,
};

const askDoctors = (speciality: string, place: Place) =>
  typeof place === 'string'
    ? fetchData.getDoctorsByCity(place, speciality)
    : fetchData.getDoctorsByLocation(place.latitude, place.longitude, speciality);

/**
 * Searches doctors of a speciality in a city or around the phone. On the search page the member
 * first chooses both; on the map each choice searches at once.
 */
export function useDoctorSearch(requests: Requests) {
  const { load } = requests;
  const [state, change] = useReducer(
    (before: State, changes: Partial<State>) => ({ ...before, ...changes }),
    initialState,
  );
  const { selectedSpeciality, place, showMapScreen, selectedDoctor } = state;
  const moves = useMapMoves();
  const position = usePosition(requests);
  const closeRbsheet = () => change({ selectedDoctor: null });
  const details = useDetailsSheet(requests, selectedDoctor, closeRbsheet);

  function getDoctorsList(speciality: string | null, where: Place | null) {
    if (!speciality || !where) return;
    change({ doctorsListIsEmpty: false });
    load(
      'search',
      () => askDoctors(speciality, where),
      ({ data: doctors }) => {
        const isMapShown = showMapScreen || doctors.length > 0;
        change({
          found: { speciality, place: where, doctors },
          doctorsListIsEmpty: !isMapShown,
          showMapScreen: isMapShown,
        });
        if (!isMapShown) return;
        if (typeof where === 'string') void moves.showCity(where, true);
        else moves.showAround(where);
      },
      (_, alert) => {
        // The criteria over the map go on saying what it shows.
        const { found } = state;
        if (showMapScreen && found) {
          change({ selectedSpeciality: found.speciality, place: found.place });
        }
        alert();
      },
    );
  }

  function selectPlace(chosen: Place) {
    change({ place: chosen });
    if (showMapScreen) getDoctorsList(selectedSpeciality, chosen);
  }

  return {
    state,
    moves,
    position,
    details,
    selectSpeciality(speciality: string) {
      change({ selectedSpeciality: speciality });
      if (showMapScreen) getDoctorsList(speciality, place);
    },
    selectCity: selectPlace,
    onArroundMePressed() {
      fireTag(AnalyticsTags.appointment_arround_me);
      // A city stays chosen until the phone is found, and over the map what it shows.
      if (positionOf(place) && !showMapScreen) change({ place: null });
      position.locate(selectPlace);
    },
    search() {
      fireTag(AnalyticsTags.appointment_search);
      getDoctorsList(selectedSpeciality, place);
    },
    selectDoctor(doctor: Doctor) {
      moves.moveTo(doctor, 0.01);
      change({ selectedDoctor: doctor });
    },
    closeRbsheet,
    backToSearch() {
      // What is still on its way would lead back to the map.
      load(
        'search',
        async () => null,
        () => undefined,
      );
      moves.forgetCity();
      change({ showMapScreen: false, selectedDoctor: null });
    },
  };
}
