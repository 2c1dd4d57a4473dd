/*
 * Puts the pharmacy finder together: FinderGate stands around it, usePharmacies holds its state
 * and actions, and FinderPage lays out search, map, cards and sheets. A place chosen in the page
 * goes to finder.search, and the resulting state comes back to the map, the cards and the list.
 * Pressing a pin or a row leads to handlers of the same hook, so map and sheets share one selected
 * pharmacy.
 */
import { PharmacyPin } from '../../../assets/finders/PharmacyPin';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { useRequests } from '../../../core/requests/useRequests';
import type { OnDutyPharmacy } from '../../../core/server/records/finders';
import { maintenanceModuleNames } from '../../../core/services/maintenanceModuleNames';
import { MapControllersButton } from '../../../shared/map/MapControllersButton';
import { PlacePin } from '../../../shared/map/PlacePin';
import { PlacesMap } from '../../../shared/map/PlacesMap';
import { FinderGate } from '../kit/FinderGate';
import { FinderPage } from '../kit/FinderPage';
import { shownOf } from '../kit/searchedPlace';
import { duties } from './duties';
import { PharmaciesCardsView } from './PharmaciesCardsView';
import { PharmaciesRbsheetList } from './PharmaciesRbsheetList';
import { PharmacyDetails } from './PharmacyDetails';
import { useInfoView } from './useInfoView';
import { usePharmacies } from './usePharmacies';

/** Finds the pharmacies that are on duty. */
export const PharmaciesScreen = ({ componentId }: ScreenProps) => (
  <FinderGate module={maintenanceModuleNames.pharmacie} componentId={componentId}>
    {(onGranted) => <Finder componentId={componentId} onGranted={onGranted} />}
  </FinderGate>
);

/**
 * Calling onGranted changes the key in FinderGate, so Finder is mounted anew with fresh state. The
 * second time it is undefined, which keeps this from repeating.
 */
type FinderProps = { componentId: string; onGranted?: () => void };

function Finder({ componentId, onGranted }: FinderProps) {
  // One object for both the hook and the page: what the hook requests through it is what the
  // page's loading indicator and error display follow.
  const requests = useRequests();
  const { state, moves, position, isTourSeen, ...finder } = usePharmacies(requests, onGranted);
  const { pharmacyList, selectedPharmaciesCard, selectedPharmacy } = state;
  // Once the servers have failed for a city, none is chosen.
  const isCityLost = state.place !== 'around' && !state.found && !requests.pending.has('search');
  // For a lost city shownOf gets null and returns isAround false, city null and an empty label.
  // The search bar then falls back to its own label, and the cards show no place.
  const { isAround, city, label: place } = shownOf(isCityLost ? null : state.place);
  const advice = useInfoView();
  // Compared strictly with false: while isTourSeen is undefined the page is not locked. Once it is
  // false, the cards lose their select, and the page disables going back and searching.
  const isLocked = isTourSeen === false;
  // Shared by the list and the details, so closing the advice in one sheet closes it in the other,
  // and both treat distances by the same isAround.
  const sheets = { isAround, advice, openCsat: finder.openCsat };

  return (
    <FinderPage
      title="pharmacy_navbar_title"
      onBack={() => pop(componentId)}
      isLocked={isLocked}
      search={{
        title: 'pharmacy_navbar_title',
        cities: finder.cities,
        city,
        onPlace: finder.search,
      }}
      position={{ ...position.alert, fromPharmacy: true }}
      requests={requests}
      survey={finder.survey}
      tour={{
        marker: 'pharmacies_tourguide_step_1',
        search: 'pharmacies_tourguide_step_5',
        isSeen: isTourSeen,
      }}
      map={
        <PlacesMap
          moves={moves}
          places={pharmacyList}
          nameOf={({ nom }) => nom}
          isSelected={({ nom }) => nom === selectedPharmacy?.nom}
          Drawing={Pin}
          onPinPress={finder.onPharmacyMarkerClick}
          user={moves.home}
        />
      }
      cards={
        <PharmaciesCardsView
          found={state.found}
          selected={selectedPharmaciesCard}
          select={isLocked ? undefined : finder.selectPharmaciesCard}
          place={place}
        />
      }
      corner={<MapControllersButton {...moves} />}
    >
      <PharmaciesRbsheetList
        ref={finder.list}
        pharmacies={pharmacyList}
        duty={selectedPharmaciesCard ?? duties[2]!}
        place={place}
        openDetails={finder.openPharmacyDetails}
        {...sheets}
      />
      <PharmacyDetails ref={finder.details} pharmacy={selectedPharmacy} {...sheets} />
    </FinderPage>
  );
}

/**
 * Defined outside Finder so that it stays the same component between renders. Created inside, it
 * would be a new type at each render, and React would mount the pins again.
 */
const Pin = ({ isSelected }: { place: OnDutyPharmacy; isSelected: boolean }) => (
  <PlacePin isSelected={isSelected} Pin={PharmacyPin} />
);
