/*
 * Holds the state behind the pharmacy search: which place was searched, what was found, and which
 * card and pin are chosen. Once the tour is seen, the cities are loaded and a search around the
 * phone starts; `search` later repeats that or goes to a city. Both ways end in
 * `pharmacyListFetching`, which empties the results before it asks and fills them from the answer.
 * The cards then filter what was found without asking the server again.
 */
import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import type { Requests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import type { OnDutyPharmacy } from '../../../core/server/records/finders';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { readText, saveItem } from '../../../core/storage/storage';
import { pharmacy as modes } from '../../../core/tables/finders';
import { satisfaction } from '../../../core/tables/satisfaction';
import { useDetailsSheet } from '../../../shared/map/useDetailsSheet';
import { useMapMoves } from '../../../shared/map/useMapMoves';
import { usePosition } from '../../../shared/map/usePosition';
import { useSurvey } from '../../../shared/survey/useSurvey';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { useFirstTour } from '../../../ui/tour/useFirstTour';
import { type CityOption, citiesListGenerator } from '../kit/cityOptions';
import type { SearchedPlace } from '../kit/searchedPlace';
import { useCities } from '../kit/useCities';
import { type Duty, pharmaciesOn } from './duties';

type State = {
  place: SearchedPlace;
  /** Null while nobody knows: not asked, not answered, or failed. */
  found: readonly OnDutyPharmacy[] | null;
  /** Those on the map and in the list: all, then those of the chosen card. */
  pharmacyList: readonly OnDutyPharmacy[];
  selectedPharmaciesCard: Duty | null;
  /** Its pin stays the chosen one when its details are closed. */
  selectedPharmacy: OnDutyPharmacy | null;
  /** New each time that somebody asks the list for details, which open a little later. */
  detailsAsked: object | null;
};

const initialState: State = {
  place: 'around',
  found: null,
  pharmacyList: [],
  selectedPharmaciesCard: null,
  selectedPharmacy: null,
  detailsAsked: null,
};

const askCities = async () => citiesListGenerator((await fetchData.getCities()).data);

/** Counts each change of mind about the phone's position once. */
async function updateGivenGpsPermissionTag(outcome: 'allow' | 'deny') {
  // A failed read counts as no change, so nothing is saved or tagged. With 'allow' stored, another
  // 'allow' ends here, while a 'deny' is saved and then tagged.
  const before = await readText(modes.gpsGivenPermission).catch(() => outcome);
  if (before === outcome) return;
  await saveItem(modes.gpsGivenPermission, outcome);
  fireTag(
    outcome === 'allow' ? AnalyticsTags.acces_position_oui : AnalyticsTags.acces_position_non,
  );
}

/** Finds the pharmacies on duty around the member or in a city, once he has seen the tour. */
export function usePharmacies(requests: Requests, onGranted?: () => void) {
  const { load } = requests;
  const [state, change] = useReducer(
    (before: State, changes: Partial<State>) => ({ ...before, ...changes }),
    initialState,
  );
  const moves = useMapMoves();
  const position = usePosition(requests, onGranted);
  const cities = useCities(StorageKeys.cities, askCities);
  const { offer, survey } = useSurvey(satisfaction.pharmacy);
  const list = useRef<BottomSheetHandle>(null);
  const details = useDetailsSheet(requests, state.detailsAsked, () =>
    change({ detailsAsked: null }),
  );

  function pharmacyListFetching(
    place: SearchedPlace,
    ...criteria: Parameters<typeof fetchData.getPharmaciesInfo>
  ) {
    // Set before the request starts, so that the pharmacies of the former place are gone while the
    // new ones are awaited. `selectedPharmacy` is not among the changes and outlives the search.
    change({ place, found: null, pharmacyList: [], selectedPharmaciesCard: null });
    load(
      'search',
      () => fetchData.getPharmaciesInfo(...criteria),
      ({ data }) => {
        // An answer without a list becomes [], not null: the search counts as done, and a card
        // then opens an empty list instead of searching again.
        const found = [...(data.response ?? [])];
        change({ found, pharmacyList: found });
        if (place !== 'around') void moves.showCity(place.label, false);
      },
    );
  }

  function startSearch() {
    change({ pharmacyList: [] });
    moves.forgetCity();
  }

  function searchAround() {
    startSearch();
    // What is known of a city stays on the cards until the phone is found.
    if (!state.found) change({ place: 'around' });
    // The request needs the position, so it is sent from the first callback only. The second one
    // records the refusal and leaves the results alone.
    position.locate(
      (user) => {
        void updateGivenGpsPermissionTag('allow');
        moves.showAround(user);
        pharmacyListFetching('around', modes.searchByLocation, user);
      },
      () => void updateGivenGpsPermissionTag('deny'),
    );
  }

  function searchCity(city: CityOption) {
    startSearch();
    position.forget();
    pharmacyListFetching(city, modes.searchByCity, { city: city.value });
  }

  const search = (place: SearchedPlace) =>
    place === 'around' ? searchAround() : searchCity(place);

  const isTourSeen = useFirstTour('pharmacy');
  // An effect event sees the values of the latest render without being a dependency. The effect
  // below therefore runs when `isTourSeen` changes, not each time that these functions are made
  // anew.
  const open = useEffectEvent(() => {
    cities.load();
    searchAround();
  });
  useEffect(() => {
    if (isTourSeen) open();
  }, [isTourSeen]);

  // The list and the pins differ in `detailsAsked`: the list passes a new object and leaves the
  // opening to `useDetailsSheet`, a pin passes null, which drops an earlier wish, and opens the
  // sheet itself.
  function select(pharmacy: OnDutyPharmacy, delta: number, detailsAsked: object | null) {
    moves.moveTo(pharmacy, delta);
    change({ selectedPharmacy: pharmacy, detailsAsked });
  }

  return {
    state,
    moves,
    position,
    cities,
    survey,
    isTourSeen,
    list,
    details,
    search,
    selectPharmaciesCard(duty: Duty) {
      // The order counts. A refused position ends in the alert, even before the results are looked
      // at. Without results the tap repeats the search for the same place, so after a failed city
      // search it asks for that city again. Only with results does the card filter them and open
      // the list.
      if (position.isRefused) return position.showAlert();
      if (!state.found) return search(state.place);
      const pharmacyList = pharmaciesOn(duty, state.found);
      change({ selectedPharmaciesCard: duty, pharmacyList });
      list.current?.open();
    },
    openPharmacyDetails(pharmacy: OnDutyPharmacy) {
      select(pharmacy, 0.1, {});
      list.current?.close();
    },
    onPharmacyMarkerClick(pharmacy: OnDutyPharmacy) {
      select(pharmacy, 0.01, null);
      details.current?.open();
    },
    openCsat() {
      list.current?.close();
      details.current?.close();
      offer();
    },
  };
}
