import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import type { Appointment, MyAppointments } from '../../../../core/server/records/appointments';
import { color } from '../../../../core/theme/color';
import { scale, verticalScale } from '../../../../core/theme/windowDimensions';
import { MissingList } from '../../../../ui/basics/MissingList';
import { NoResult } from '../../../../ui/basics/NoResult';
import { BottomSheet, type BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { Tabs } from '../../../../ui/tabs/Tabs';
import type { Mine } from '../useMyDoctors';
import { ListTitle } from './ListTitle';
import { MyAppointmentListCart } from './MyAppointmentListCart';

type Props = {
  ref: Ref<BottomSheetHandle>;
  onClose: () => void;
  appointments: Mine<MyAppointments>;
  goToAppointmentDetail: (appointment: Appointment) => void;
  goToDoctorDetail: (doctorId: Appointment['doctorId']) => void;
};

/**
 * The position is the tab's value: 0 is upcoming and 1 is past, as the body below compares them.
 * Reordering these titles means changing those comparisons too.
 */
const tabs = ['my_appointment_list_upcoming', 'my_appointment_list_past'] as const;

/** The member's appointments: those to come, which open, and the past ones, which can be had again. */
export function MyAppointmentsList({ appointments, ...props }: Props) {
  const { known } = appointments;
  const [tab, setTab] = useState(0);
  return (
    <BottomSheet
      ref={props.ref}
      height={verticalScale(500)}
      page={tab}
      onClose={() => {
        // The selected tab outlives a closing, so it is put back for the sheet to open on upcoming
        // next time.
        setTab(0);
        props.onClose();
      }}
      header={
        <>
          <ListTitle
            icon="calendar-month"
            title={translate('my_appointment_list_title', known?.upcoming?.length)}
          />
          <Tabs titles={tabs} selected={tab} onChange={setTab} selectedColor={color.forestGreen} />
        </>
      }
    >
      {!known && <MissingList {...appointments} />}
      {known && tab === 0 && (
        <Appointments
          list={known.upcoming}
          empty="my_appointment_empty_list_upcoming"
          action="my_appointment_show_detail_button"
          onPress={props.goToAppointmentDetail}
        />
      )}
      {known && tab === 1 && (
        <Appointments
          list={known.past}
          empty="my_appointment_empty_list_past"
          action="my_appointment_new_appointment_button"
          onPress={({ doctorId }) => props.goToDoctorDetail(doctorId)}
        />
      )}
    </BottomSheet>
  );
}

type ListProps = {
  /**
   * May be absent or null even when the servers have answered; both are shown like an empty list.
   */
  list?: readonly Appointment[] | null;
  empty: TextKey;
  action: TextKey;
  onPress: (appointment: Appointment) => void;
};

const Appointments = ({ list, empty, action, onPress }: ListProps) =>
  !list?.length ? (
    <NoResult text={translate(empty)} />
  ) : (
    <View style={styles.rows}>
      {list.map((appointment, position) => (
        <MyAppointmentListCart
          // biome-ignore lint/suspicious/noArrayIndexKey: they have no other identity
          key={position}
          appointment={appointment}
          action={action}
          goToDetail={() => onPress(appointment)}
        />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scale(20), paddingBottom: scale(20) },
});
