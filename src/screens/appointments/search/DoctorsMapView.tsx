/*
 * Shows the doctors of a finished search as pins on a map, with the criteria above and a summary
 * bar below that opens the same doctors as a list. A pressed pin goes to the parent through
 * selectDoctor and comes back as selectedDoctor. The list sheet is the one thing controlled here,
 * through a local ref; search, selection and map moves belong to the parent.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ProviderPin } from '../../../assets/finders/ProviderPin';
import { translate } from '../../../core/i18n/translate';
import { useBackButton } from '../../../core/navigation/useBackButton';
import type { Doctor } from '../../../core/server/records/appointments';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { ArroundMeButton } from '../../../shared/map/ArroundMeButton';
import { MapControllersButton } from '../../../shared/map/MapControllersButton';
import { PlacePin } from '../../../shared/map/PlacePin';
import { PlacesMap } from '../../../shared/map/PlacesMap';
import type { MapMoves } from '../../../shared/map/useMapMoves';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { Criteria, type CriteriaProps } from './Criteria';
import { DoctorsList } from './DoctorsList';
import { type Found, positionOf } from './doctorSearch';
import { ResultsSummary } from './ResultsSummary';

type Props = CriteriaProps & {
  found: Found;
  moves: MapMoves;
  /**
   * Compared with the entries of found.doctors by identity, so it must be the very object from
   * that array; a copy with the same id would leave its pin unselected.
   */
  selectedDoctor: Doctor | null;
  selectDoctor: (doctor: Doctor) => void;
  goToAppointmentCreation: (doctorId: Doctor['doctorId'], showCalendar?: boolean) => void;
  back: () => void;
};

/** Whom the search found. Each change of the criteria searches again. */
export function DoctorsMapView({ found, moves, selectedDoctor, ...props }: Props) {
  // What is left after taking these three out goes to Criteria as it is. A new prop that is not
  // meant for Criteria has to be taken out here as well.
  const { selectDoctor, goToAppointmentCreation, back, ...criteria } = props;
  const { doctors, speciality, place } = found;
  const list = useRef<BottomSheetHandle>(null);
  // A city is its own label; a position has no name and gets the translated "around me" text. The
  // same distinction decides through positionOf whether the map is given a user position: null for
  // a city.
  const placeLabel =
    typeof place === 'string' ? place : translate('pharmacy_search_arround_me_button');
  const { bottom } = useSafeAreaInsets();
  // The same function as the header's arrow uses while the map is shown, so both ways back lead to
  // the search.
  useBackButton(back);
  return (
    <View style={styles.page}>
      <View style={styles.criteria}>
        <Criteria {...criteria} />
      </View>
      <PlacesMap
        moves={moves}
        places={doctors}
        nameOf={({ name }) => name}
        isSelected={(doctor) => doctor === selectedDoctor}
        Drawing={DoctorPin}
        onPinPress={selectDoctor}
        user={positionOf(place)}
      />
      <View style={[styles.controls, { bottom: bottom + scale(8) }]}>
        <ArroundMeButton searchByLocation={criteria.onArroundMePressed} />
        <MapControllersButton {...moves} />
      </View>
      <ResultsSummary
        speciality={speciality}
        place={placeLabel}
        count={doctors.length}
        onPress={() => list.current?.open()}
      />
      <DoctorsList
        ref={list}
        doctorsList={doctors}
        speciality={speciality}
        searchByLabel={placeLabel}
        goToAppointmentCreation={(...appointment) => {
          // The parent closes its own sheets before it navigates, but it has no ref to this one,
          // so it must be closed here.
          list.current?.close();
          goToAppointmentCreation(...appointment);
        }}
      />
    </View>
  );
}

/**
 * Kept outside the component so that it stays the same function between renders; React takes a new
 * function for a new component type and would mount the pins afresh.
 */
const DoctorPin = ({ isSelected }: { isSelected: boolean }) => (
  <PlacePin isSelected={isSelected} Pin={ProviderPin} width={24} height={30} />
);

/** The map goes on behind the round corners of the title bar. */
const underTitle = scale(16);

/**
 * The page is pulled up by underTitle, and `top` of the criteria adds it again, which leaves them
 * scale(14) below the place where the page would otherwise start. With box-none, touches beside
 * the fields and buttons reach the map.
 */
const styles = StyleSheet.create({
  page: { flex: 1, marginTop: -underTitle, backgroundColor: color.forestGreen },
  // Read first, drawn over the map.
  criteria: {
    zIndex: 1,
    position: 'absolute',
    top: underTitle + scale(14),
    start: 0,
    end: 0,
    pointerEvents: 'box-none',
  },
  controls: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
