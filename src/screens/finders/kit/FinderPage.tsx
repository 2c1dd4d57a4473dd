import { type ReactNode, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type TextKey, translate } from '../../../core/i18n/translate';
import type { Requests } from '../../../core/requests/useRequests';
import { color } from '../../../core/theme/color';
import { largestLetters } from '../../../core/theme/texts';
import { scale, windowDimensions } from '../../../core/theme/windowDimensions';
import { ArroundMeButton } from '../../../shared/map/ArroundMeButton';
import { PermissionAlert, type PermissionAlertProps } from '../../../shared/map/PermissionAlert';
import { UserMarker } from '../../../shared/map/UserMarker';
import { LoadingIndicator } from '../../../ui/basics/LoadingIndicator';
import { RequestError } from '../../../ui/errors/RequestError';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { LHHeader } from '../../../ui/headers/LHHeader';
import { LHTourGuideZone } from '../../../ui/tour/LHTourGuideZone';
import { tourguide } from '../../../ui/tour/tourguide';
import { CitiesAutoComplet } from './CitiesAutoComplet';
import { CitiesSearchBar } from './CitiesSearchBar';
import type { CityOption } from './cityOptions';
import type { SearchedPlace } from './searchedPlace';
import type { Cities } from './useCities';

export type FinderPageProps = {
  title: TextKey;
  /** For a long one. */
  leftTitle?: boolean;
  onBack: () => void;
  /** Nothing but the map can be used yet. */
  isLocked?: boolean;
  search: {
    cities: Cities;
    /** The city whose places show. */
    city: CityOption | null;
    /** Searches there. */
    onPlace: (place: SearchedPlace) => void;
    /** Over the search that fills the screen. */
    title: TextKey;
  };
  position: PermissionAlertProps;
  requests: Requests;
  survey: ReactNode;
  /** Its texts for the member's position and the city search; whether it is over. */
  tour: { marker: TextKey; search: TextKey; isSeen: boolean | undefined };
  map: ReactNode;
  /** Over the map, below the city search. */
  cards: ReactNode;
  /** Over a corner of the map. */
  corner: ReactNode;
  /** Sheets and pop-ups. */
  children: ReactNode;
};

/** A map with a search for places around the member or in a city. */
export function FinderPage(props: FinderPageProps) {
  const { isLocked, search, requests, tour } = props;
  const [showAutoComplet, setShowAutoComplet] = useState(false);
  const { top } = useSafeAreaInsets();
  const free = <Action extends () => void>(action: Action) => (isLocked ? undefined : action);

  function openSearch() {
    if (search.cities.cities.length === 0) search.cities.load();
    setShowAutoComplet(true);
  }

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <LHHeader
        additionalStyles={styles.header}
        title={translate(props.title)}
        leftTitle={props.leftTitle}
        maxFontSizeMultiplier={largestLetters}
        leftIcons={<BackArrow size={22} onPress={free(props.onBack)} />}
      />
      {/* Whoever waits for his position can choose a city instead. */}
      <CitiesSearchBar
        cities={search.cities}
        city={search.city}
        onCity={search.onPlace}
        showAutoComplet={free(openSearch)}
        tourText={tour.search}
        style={{ top: top + scale(70) }}
      />
      <LoadingIndicator isLoading={requests.isLoading}>
        {props.map}
        <LHTourGuideZone
          zone={1}
          text={translate(tour.marker)}
          shape={tourguide.circleShape}
          style={styles.marker}
        >
          {tour.isSeen === false && <UserMarker />}
        </LHTourGuideZone>
        <View style={[styles.cards, { top: top + scale(120) }]}>{props.cards}</View>
        {props.corner}
        <ArroundMeButton searchByLocation={free(() => search.onPlace('around'))} />
      </LoadingIndicator>
      <CitiesAutoComplet
        isOpen={showAutoComplet}
        title={search.title}
        {...search.cities}
        hideAutoComplet={() => setShowAutoComplet(false)}
        onCityPressed={(city) => {
          setShowAutoComplet(false);
          search.onPlace(city);
        }}
      />
      {props.children}
      {props.survey}
      {/* The tour ends with another search for the position. */}
      <PermissionAlert {...props.position} show={props.position.show && tour.isSeen !== false} />
      <RequestError requests={requests} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  // Read first, drawn over the map.
  header: { position: 'absolute', top: 0, start: 0, end: 0, zIndex: 1 },
  cards: { position: 'absolute', start: 0, end: 0, pointerEvents: 'box-none' },
  marker: {
    position: 'absolute',
    bottom: windowDimensions.height * 0.3,
    start: windowDimensions.width * 0.37,
    width: scale(100),
    height: scale(100),
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
