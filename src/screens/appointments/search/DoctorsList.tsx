import { type Ref, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import type { Doctor } from '../../../core/server/records/appointments';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { BottomSheet, type BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { DialogTitle } from '../../../ui/layer/Dialog';
import { DoctorListCart } from '../DoctorListCart';
import { namedLike } from './doctorSearch';
import { FilterField } from './FilterField';
import { NoResult } from './NoResult';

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
  const [query, setQuery] = useState('');
  const shown = namedLike(doctorsList, query);
  return (
    <BottomSheet
      ref={props.ref}
      height={verticalScale(580)}
      onClose={() => setQuery('')}
      header={
        <View style={styles.head}>
          <DialogTitle style={styles.title}>{speciality}</DialogTitle>
          <View style={styles.line}>
            <Text style={styles.place}>{searchByLabel}</Text>
            <Text style={styles.count} aria-live="polite">
              {countText(shown.length).toLocaleUpperCase()}
            </Text>
          </View>
          <FilterField
            value={query}
            onChange={setQuery}
            placeholder="medical_appointment_doctor_list_search"
          />
        </View>
      }
    >
      {shown.length === 0 ? (
        <NoResult text="medical_appointment_doctor_list_no_result" />
      ) : (
        <View style={styles.rows}>
          {shown.map((doctor) => (
            <DoctorListCart
              key={doctor.doctorId}
              doctor={doctor}
              doctorId={doctor.doctorId}
              goToAppointmentCreation={props.goToAppointmentCreation}
            />
          ))}
        </View>
      )}
    </BottomSheet>
  );
}

function countText(count: number): string {
  if (count > 1) return translate('medical_appointment_list_lenght_founded', count);
  if (count === 1) return translate('medical_appointment_list_lenght_founded_one', count);
  return translate('medical_appointment_list_lenght_founded_not_found');
}

const styles = StyleSheet.create({
  head: { gap: scale(6), paddingHorizontal: scale(20) },
  title: { ...font.bold, fontSize: scale(17), color: color.mineShaft },
  line: { flexDirection: 'row', justifyContent: 'space-between', paddingBottom: scale(8) },
  place: { ...font.medium, fontSize: scale(14), color: color.grey },
  count: { ...font.semiBold, fontSize: scale(14), color: color.forestGreen },
  rows: { paddingHorizontal: scale(20), paddingBottom: scale(20) },
});
