/*
 * Places two search bars in a row, one for the speciality and one for the city or the
 * surroundings. Both show the choice held in the props and report a new one through callbacks, so
 * the state lives with the caller. `place` serves the second bar in two ways: a string is shown as
 * the selected city, and `positionOf` tells whether the search goes by location.
 */
import { StyleSheet, View } from 'react-native';
import type { MedicalAppointmentReferentials } from '../../../core/server/records/appointments';
import { scale } from '../../../core/theme/windowDimensions';
import { type Place, positionOf } from './doctorSearch';
import { SearchBar } from './SearchBar';

export type CriteriaProps = {
  referentials: MedicalAppointmentReferentials;
  selectedSpeciality: string | null;
  place: Place | null;
  selectSpeciality: (name: string) => void;
  selectCity: (name: string) => void;
  onArroundMePressed: () => void;
};

/**
 * `as const` keeps each key as a literal type instead of widening it to `string`.
 */
const specialityTexts = {
  label: 'medical_appointment_speciality_search_label',
  title: 'medical_appointment_speciality_search_title',
  empty: 'medical_appointment_speciality_search_empty_result',
} as const;

const cityTexts = {
  label: 'medical_appointment_city_search_label',
  title: 'medical_appointment_city_search_title',
  empty: 'medical_appointment_city_search_empty_result',
} as const;

/** What kind of doctor is searched, and where. */
export const Criteria = ({ referentials, place, ...props }: CriteriaProps) => (
  <View style={styles.row}>
    <SearchBar
      texts={specialityTexts}
      list={referentials.specialities}
      selectedItem={props.selectedSpeciality}
      onPressed={props.selectSpeciality}
    />
    <SearchBar
      texts={cityTexts}
      list={referentials.cities}
      selectedItem={typeof place === 'string' ? place : null}
      searchByLocation={positionOf(place) !== null}
      onPressed={props.selectCity}
      onArroundMePressed={props.onArroundMePressed}
    />
  </View>
);

/**
 * `box-none` makes the row itself ignore touches while the bars in it still take them, so a tap in
 * the gap reaches what lies behind.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: scale(20),
    pointerEvents: 'box-none',
  },
});
