/*
 * Holds the state of the establishments finder and the actions that change it. Opening it loads
 * the cities and starts a search around the phone. A search drops what belongs to the former
 * place, moves the map and asks the server, whose answer fills establishments. Choosing a card
 * opens the results sheet; choosing a provider closes it and sets the selection that
 * useDetailsSheet is given.
 */
import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import type { Requests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import type {
  Establishment,
  EstablishmentsSearchResult,
  Position,
} from '../../../core/server/records/finders';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { pharmacy } from '../../../core/tables/finders';
import { satisfaction } from '../../../core/tables/satisfaction';
import { wait } from '../../../core/wait';
import { useDetailsSheet } from '../../../shared/map/useDetailsSheet';
import { useMapMoves } from '../../../shared/map/useMapMoves';
import { usePosition } from '../../../shared/map/usePosition';
import { useSurvey } from '../../../shared/survey/useSurvey';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { useFirstTour } from '../../../ui/tour/useFirstTour';
import { type CityOption, establishmentCitiesListGenerator } from '../kit/cityOptions';
import type { SearchedPlace } from '../kit/searchedPlace';
import { useCities } from '../kit/useCities';
import { type EstablishmentKind, kinds } from './establishmentsTypes';

type State = {
  place: SearchedPlace;
  /** Where the phone is, for what was found around it. */
  user: Position | null;
  /** Null while nobody knows: not asked, not answered, or failed. */
  establishments: EstablishmentsSearchResult | null;
  noEstablihsments: boolean;
  /** The card that was chosen. */
  selectedKind: EstablishmentKind | null;
  /** Whose details are open, or about to be. */
  selectedEstablishment: Establishment | null;
};

const initialState: State = {
  place: 'around',
  user: null,
  establishments: null,
  noEstablihsments: false,
  selectedKind: null,
  selectedEstablishment: null,
};

const askCities = async () =>
  establishmentCitiesListGenerator((await fetchData.getEstablishmentCities()).data);

/** The search does not wait longer for the map to show its city. */
const patience = 3000;

/** Finds care providers around the member or in a city, and shows one at a time. */
export function useEstablishments(requests: Requests, onGranted?: () => void) {
  const { load } = requests;
  // Each change is a partial state laid over the former one: fields left out keep their value, so
  // clearing one takes an explicit null.
  const [state, change] = useReducer(
    (before: State, changes: Partial<State>) => ({ ...before, ...changes }),
    initialState,
  );
  const moves = useMapMoves();
  const position = usePosition(requests, onGranted);
  const cities = useCities(StorageKeys.esatablishmentCities, askCities);
  const { offer, survey } = useSurvey(satisfaction.approvedEstablishment);
  const results = useRef<BottomSheetHandle>(null);
  const closeMarkerRbsheet = () => change({ selectedEstablishment: null });
  const details = useDetailsSheet(requests, state.selectedEstablishment, closeMarkerRbsheet);

  /** What was found elsewhere goes with the name of where that was. */
  const leaveFor = (place: SearchedPlace, user: Position | null) =>
    change({ place, user, establishments: null, selectedKind: null });

  // The popup's flag is worked out anew with each answer, so a search that finds somebody also
  // takes back an earlier "nobody found".
  const getEstablishments = (...criteria: Parameters<typeof fetchData.getEstablishments>) =>
    load(
      'search',
      () => fetchData.getEstablishments(...criteria),
      ({ data }) =>
        change({
          establishments: data,
          noEstablihsments: kinds.every(({ field }) => !data[field]),
        }),
    );

  function searchAround() {
    // What is known of a city stays until the phone is found.
    if (!state.establishments) change({ place: 'around' });
    // One position goes to the state, the map and the request, so what the map shows and what is
    // searched match.
    position.locate((user) => {
      leaveFor('around', user);
      moves.showAround(user);
      getEstablishments(pharmacy.searchByLocation, user);
    });
  }

  // The state changes at once, unlike around the phone, because the city is already known. The
  // request starts when the map has shown the city or after 3000 ms: a map that takes 1 s delays
  // it by 1 s, one that takes 5 s by 3 s.
  function searchCity(city: CityOption) {
    leaveFor(city, null);
    position.forget();
    load(
      'search',
      () => Promise.race([moves.showCity(city.label, true), wait(patience)]),
      () => getEstablishments(pharmacy.searchByCity, { codeVille: city.value }),
    );
  }

  const search = (place: SearchedPlace) =>
    place === 'around' ? searchAround() : searchCity(place);

  function start() {
    cities.load();
    searchAround();
  }
  // An effect event sees the latest start without being a dependency, so the effect can have an
  // empty list and later renders don't search again.
  const open = useEffectEvent(start);
  useEffect(() => open(), []);
  const isTourSeen = useFirstTour('approovedEstablishments', start);

  return {
    state,
    moves,
    position,
    cities,
    survey,
    isTourSeen,
    results,
    details,
    search,
    closeMarkerRbsheet,
    hideNobodyFound: () => change({ noEstablihsments: false }),
    selectType(kind: EstablishmentKind) {
      // The order matters: a refused position is explained first, then a missing answer starts the
      // search again for the same place without selecting the kind. A kind is selected, and its
      // tag fired, once there is an answer to show.
      if (position.isRefused) return position.showAlert();
      if (!state.establishments) return search(state.place);
      fireTag(kind.tag);
      change({ selectedKind: kind });
      results.current?.open();
    },
    selectEstablishment(establishment: Establishment) {
      moves.moveTo(establishment, 0.01);
      fireTag(AnalyticsTags.establishmentDetail);
      change({ selectedEstablishment: establishment });
      // The choice may also come from a pin, when the list need not be open.
      results.current?.close();
    },
    // Shared by the list and the details, so it closes both sheets whichever one it was called
    // from, and offers the survey after that.
    openCsat() {
      details.current?.close();
      results.current?.close();
      offer();
    },
  };
}
