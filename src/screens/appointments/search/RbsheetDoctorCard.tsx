/*
 * Shows the selected doctor in a low bottom sheet, with head and address in the body and the
 * action buttons in the footer. The parent opens it through the ref and learns through
 * closeRbsheet that it was closed.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Doctor } from '../../../core/server/records/appointments';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { BottomSheet, type BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { AddressBand } from '../../../ui/place/AddressBand';
import { DoctorHead } from '../kit/DoctorHead';
import { DoctorActions } from './DoctorActions';

type Props = {
  ref: Ref<BottomSheetHandle>;
  /**
   * With null both body and footer stay empty, but the sheet itself is still rendered, so the
   * parent's ref can be set before a doctor is chosen.
   */
  doctor: Doctor | null;
  closeRbsheet: () => void;
  /**
   * The buttons report only showCalendar; the card adds the id of the doctor it is showing at that
   * moment.
   */
  goToAppointmentCreation: (doctorId: Doctor['doctorId'], showCalendar?: boolean) => void;
};

/** The doctor whose pin was pressed. A long name or address leaves the buttons in sight. */
export const RbsheetDoctorCard = ({ doctor, ...props }: Props) => (
  <BottomSheet
    ref={props.ref}
    height={verticalScale(250)}
    onClose={props.closeRbsheet}
    footer={
      doctor && (
        <View style={styles.actions}>
          <DoctorActions
            hasAgenda={doctor.hasAgenda}
            goToAppointmentCreation={(showCalendar) =>
              props.goToAppointmentCreation(doctor.doctorId, showCalendar)
            }
          />
        </View>
      )
    }
  >
    {doctor && (
      <>
        <View style={styles.head}>
          <DoctorHead {...doctor} />
        </View>
        <AddressBand address={doctor.address} />
      </>
    )}
  </BottomSheet>
);

const styles = StyleSheet.create({
  head: { paddingHorizontal: scale(20), paddingBottom: scale(12) },
  actions: { paddingHorizontal: scale(20), paddingVertical: scale(12) },
});
