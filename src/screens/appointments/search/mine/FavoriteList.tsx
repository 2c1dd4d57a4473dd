import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import type { FavoriteDoctor } from '../../../../core/server/records/appointments';
import { scale, verticalScale } from '../../../../core/theme/windowDimensions';
import { NoResult } from '../../../../ui/basics/NoResult';
import { BottomSheet, type BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { DoctorListCart } from '../DoctorListCart';
import { ListTitle } from './ListTitle';

type Props = {
  ref: Ref<BottomSheetHandle>;
  onClose: () => void;
  doctorsList: readonly FavoriteDoctor[];
  goToDoctorDetail: (doctorId: FavoriteDoctor['id'], showCalendar?: boolean) => void;
};

/** The doctors whom the member keeps. */
export const FavoriteList = ({ doctorsList, goToDoctorDetail, ...sheet }: Props) => (
  <BottomSheet
    {...sheet}
    height={verticalScale(500)}
    header={
      <ListTitle icon="account-heart" title={translate('medical_appointment_favorite_title')} />
    }
  >
    {doctorsList.length === 0 ? (
      <NoResult text={translate('medical_appointment_favorite_empty_list')} />
    ) : (
      <View style={styles.rows}>
        {doctorsList.map((doctor) => (
          <DoctorListCart
            key={doctor.id}
            doctor={doctor}
            doctorId={doctor.id}
            goToAppointmentCreation={goToDoctorDetail}
          />
        ))}
      </View>
    )}
  </BottomSheet>
);

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scale(20), paddingBottom: scale(20) },
});
