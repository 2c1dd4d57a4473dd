/*
 * Lists the doctors of a search in a bottom sheet and narrows them by name as the member types.
 * The typed text is the sole state here; the rows and the count in the title are worked out from
 * it on each render. The parent opens and closes the sheet through the ref it passes in.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import type { Doctor } from '../../../core/server/records/appointments';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { ResultsHead } from '../../../shared/map/ResultsHead';
import { NoResult } from '../../../ui/basics/NoResult';
import { Rows } from '../../../ui/basics/Rows';
import { BottomSheet, type BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { keyed } from '../../../ui/keyed';
import { DoctorListCart } from './DoctorListCart';
import { namedLike } from './doctorSearch';
import { FilterField } from './FilterField';

type Props = {
  ref: Ref<BottomSheetHandle>;
  doctorsList: readonly Doctor[];
  speciality: string;
  /** Where was searched. */
  searchByLabel: string;
  goToAppointmentCreation: (doctorId: Doctor['doctorId'], showCalendar?: boolean) => void;
};

/** Everybody whom the search found, those without a pin included. */
export function DoctorsList({ doctorsList, speciality, searchByLabel, ...props }: Props) {
  // Emptied by the sheet's onClose, so a sheet that was closed starts again with the full list.
  const [query, setQuery] = useState('');
  // An empty query matches everybody, even a doctor without a name. The count in the title follows
  // this narrowed list: of 12 doctors with 3 matches the title counts 3, while ResultsSummary on
  // the map goes on showing 12.
  const shown = namedLike(doctorsList, query);
  return (
    <BottomSheet
      ref={props.ref}
      height={verticalScale(580)}
      onClose={() => setQuery('')}
      isFiltered
      header={
        <View style={styles.head}>
          <ResultsHead title={speciality} place={searchByLabel} count={countText(shown.length)} />
          <FilterField
            value={query}
            onChange={setQuery}
            placeholder="medical_appointment_doctor_list_search"
          />
        </View>
      }
    >
      {shown.length === 0 ? (
        <NoResult text={translate('medical_appointment_doctor_list_no_result')} />
      ) : (
        <View style={styles.rows}>
          <Rows>
            {keyed(shown, ({ doctorId }) => doctorId).map(([key, doctor]) => (
              <DoctorListCart
                key={key}
                doctor={doctor}
                doctorId={doctor.doctorId}
                goToAppointmentCreation={props.goToAppointmentCreation}
              />
            ))}
          </Rows>
        </View>
      )}
    </BottomSheet>
  );
}

/**
 * Picks one of three texts, since singular and plural are separate translations: 5 takes the
 * first, 1 the second, and 0 falls through to the last, which gets no number.
 */
function countText(count: number): string {
  if (count > 1) return translate('medical_appointment_list_lenght_founded', count);
  if (count === 1) return translate('medical_appointment_list_lenght_founded_one', count);
  return translate('medical_appointment_list_lenght_founded_not_found');
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: scale(20) },
  rows: { paddingHorizontal: scale(20), paddingBottom: scale(20) },
});
