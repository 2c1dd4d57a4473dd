/*
 * Shows the member's favourite doctors in a bottom sheet, using the same rows as the search
 * results. What appears depends on `favourites.known`: unset gives MissingList, an empty array a
 * message, and entries give the rows. The parent opens the sheet through the ref, which is passed
 * on to it together with onClose.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import type { FavoriteDoctor } from '../../../../core/server/records/appointments';
import { scale, verticalScale } from '../../../../core/theme/windowDimensions';
import { MissingList } from '../../../../ui/basics/MissingList';
import { NoResult } from '../../../../ui/basics/NoResult';
import { BottomSheet, type BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { keyed } from '../../../../ui/keyed';
import { DoctorListCart } from '../DoctorListCart';
import type { Mine } from '../useMyDoctors';
import { ListTitle } from './ListTitle';

type Props = {
  ref: Ref<BottomSheetHandle>;
  onClose: () => void;
  /**
   * Passed whole to MissingList while `known` is unset. Unset and empty must stay apart: the first
   * means that the list isn't there, the second that the member keeps nobody. The length is turned
   * into a boolean before the rows, as React Native can't render a bare 0 outside a Text.
   */
  favourites: Mine<FavoriteDoctor[]>;
  /**
   * Gets the favourite's own `id`, which the row receives as doctorId and hands back along with
   * showCalendar.
   */
  goToDoctorDetail: (doctorId: FavoriteDoctor['id'], showCalendar?: boolean) => void;
};

/** The doctors whom the member keeps. */
export const FavoriteList = ({ favourites, goToDoctorDetail, ...sheet }: Props) => (
  <BottomSheet
    {...sheet}
    height={verticalScale(500)}
    header={
      <ListTitle icon="account-heart" title={translate('medical_appointment_favorite_title')} />
    }
  >
    {!favourites.known && <MissingList {...favourites} />}
    {favourites.known?.length === 0 && (
      <NoResult text={translate('medical_appointment_favorite_empty_list')} />
    )}
    {!!favourites.known?.length && (
      <View style={styles.rows}>
        {keyed(favourites.known, ({ id }) => id).map(([key, doctor]) => (
          <DoctorListCart
            key={key}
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
