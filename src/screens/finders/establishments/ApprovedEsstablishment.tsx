/*
 * Draws the finder of approved care providers: a gate around a page with a map, a row of cards,
 * corner buttons, two sheets and a popup for a search that found nobody. State and actions come
 * from useEstablishments and are handed on to the parts. The cards get the whole answer of a
 * search so they can count each kind, while the map and the results sheet get the providers of the
 * chosen kind. Pressing a pin and pressing a row of the list run the same selectEstablishment.
 */
import { useMemo } from 'react';
import { EmptySearch } from '../../../assets/errors/EmptySearch';
import { ProviderPin } from '../../../assets/finders/ProviderPin';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { translate } from '../../../core/i18n/translate';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { useRequests } from '../../../core/requests/useRequests';
import type { Establishment } from '../../../core/server/records/finders';
import { maintenanceModuleNames } from '../../../core/services/maintenanceModuleNames';
import { color } from '../../../core/theme/color';
import { PlacePin } from '../../../shared/map/PlacePin';
import { PlacesMap } from '../../../shared/map/PlacesMap';
import { LSModal } from '../../../ui/popups/LSModal';
import { FinderGate } from '../kit/FinderGate';
import { FinderPage } from '../kit/FinderPage';
import { shownOf } from '../kit/searchedPlace';
import { CenterRbsheetList } from './CenterRbsheetList';
import { ControllButtons } from './ControllButtons';
import { EstablishmentHorizontalCardList } from './EstablishmentHorizontalCardList';
import { providersOf } from './establishmentsTypes';
import { RbsheetEstablishmentCard } from './RbsheetEstablishmentCard';
import { useEstablishments } from './useEstablishments';

/** Finds the laboratories, radiology practices and clinics that the insurer works with. */
export const ApprovedEsstablishment = ({ componentId }: ScreenProps) => (
  <FinderGate
    module={maintenanceModuleNames.approvedEstablishment}
    componentId={componentId}
    onOpening={() => fireTag(AnalyticsTags.findApprovedEstablishment)}
  >
    {(onGranted) => <Finder componentId={componentId} onGranted={onGranted} />}
  </FinderGate>
);

/**
 * FinderGate hands onGranted to its child function; it may be undefined and goes on unchanged to
 * usePosition through useEstablishments.
 */
type FinderProps = { componentId: string; onGranted?: () => void };

function Finder({ componentId, onGranted }: FinderProps) {
  const requests = useRequests();
  const { state, moves, position, ...finder } = useEstablishments(requests, onGranted);
  // The selected establishment is the very object from the search's answer, and the map finds its
  // pin with ===, so a copy with equal fields would not be highlighted.
  const { establishments, selectedKind, selectedEstablishment } = state;
  // isAround tells a search around the phone from one in a city; it chooses the popup's text and
  // whether distances are shown.
  const { isAround, city, label: place } = shownOf(state.place);
  // Empty until there are both an answer and a chosen kind: after a search with 3 clinics the card
  // shows 3, but no pin is drawn before a card is pressed. The memo keeps the same array while
  // neither changes, as providersOf can return a new empty one on each call.
  const shown = useMemo(
    () => providersOf(establishments, selectedKind),
    [establishments, selectedKind],
  );
  // Spread into both sheets, so that the list and the details agree on distances and end a call
  // the same way.
  const details = { isAround, openCsat: finder.openCsat };

  return (
    <FinderPage
      title="referenciel_search_bar_search_by_header"
      leftTitle
      onBack={() => pop(componentId)}
      search={{
        title: 'referenciel_prestatires_label',
        cities: finder.cities,
        city,
        onPlace: finder.search,
      }}
      position={position.alert}
      requests={requests}
      survey={finder.survey}
      tour={{
        marker: 'approuved_establishments_design_system_user_position_toorguide',
        search: 'approuved_establishments_design_system_city_search_toorguide',
        isSeen: finder.isTourSeen,
      }}
      map={
        <PlacesMap
          moves={moves}
          places={shown}
          nameOf={({ name }) => name}
          isSelected={(establishment) => establishment === selectedEstablishment}
          Drawing={Pin}
          onPinPress={finder.selectEstablishment}
          user={state.user}
        />
      }
      cards={
        <EstablishmentHorizontalCardList
          establishments={establishments}
          selectedKind={selectedKind}
          selectType={finder.selectType}
          place={place}
        />
      }
      corner={<ControllButtons {...moves} />}
    >
      <CenterRbsheetList
        ref={finder.results}
        establishments={shown}
        kind={selectedKind}
        place={place}
        openDetails={finder.selectEstablishment}
        {...details}
      />
      <RbsheetEstablishmentCard
        ref={finder.details}
        establishment={selectedEstablishment}
        closeRbsheet={finder.closeMarkerRbsheet}
        {...details}
      />
      <LSModal
        showModal={state.noEstablihsments}
        iconName={EmptySearch}
        title={translate('referenciel_no_establishments_pop_up_title')}
        infoText={
          isAround
            ? translate('referenciel_no_establishments_by_location_pop_up_text')
            : translate('referenciel_no_establishments_pop_up_text', place)
        }
        firstButton={translate('referenciel_no_establishments_pop_up_ok_button')}
        firstButtonColor={color.forestGreen}
        firstButtonFunction={finder.hideNobodyFound}
      />
    </FinderPage>
  );
}

/**
 * Kept at module level because a component created inside Finder would be a new type on each
 * render, and React would remount the pins. The place isn't read, so pins differ by selection
 * alone.
 */
const Pin = ({ isSelected }: { place: Establishment; isSelected: boolean }) => (
  <PlacePin isSelected={isSelected} Pin={ProviderPin} />
);
