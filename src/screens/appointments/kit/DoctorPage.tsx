/*
 * Frames a page about a doctor: name and speciality, address, the call and direction actions, then
 * the caller's own `children`, all in one scrolling column. An optional `button` sits outside the
 * scroll view, which keeps it in sight while the rest moves. Both actions report a tag to
 * analytics first and then hand the phone number or the place to `openUrl`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import type { DoctorProfile } from '../../../core/server/records/appointments';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { openUrl } from '../../../platform/links';
import { Divider } from '../../../ui/basics/Divider';
import { margin } from '../../../ui/pages/margin';
import { AddressBand } from '../../../ui/place/AddressBand';
import { PlaceActions } from '../../../ui/place/PlaceActions';
import { DoctorHead } from './DoctorHead';

type Props = {
  /**
   * Only these fields are read, so a full profile fits as well as an object put together from an
   * appointment. The name is declared apart because it may be absent here.
   */
  doctor: Pick<DoctorProfile, 'speciality' | 'address' | 'phone' | 'latitude' | 'longitude'> & {
    name?: string | null;
  };
  /** Stands beside the name. */
  besideName?: ReactNode;
  /** The way on: it stays at the bottom. */
  button?: ReactNode;
  children: ReactNode;
};

/** Who a doctor is and how to reach him, above what else there is to say or to do. */
export function DoctorPage({ doctor, besideName, button, children }: Props) {
  // Goes into the padding of the whole page, so the foot stays clear of the system's area at the
  // lower edge of the screen.
  const { bottom } = useSafeAreaInsets();
  const { name, speciality, address, phone, latitude, longitude } = doctor;

  function phoneDialer() {
    fireTag(AnalyticsTags.appointment_call);
    // Not awaited: nothing on the page depends on the result.
    void openUrl({ phone });
  }

  function linkToMap() {
    fireTag(AnalyticsTags.appointment_direction);
    void openUrl({ place: { latitude, longitude, address } });
  }

  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <DoctorHead name={name} speciality={speciality}>
            {besideName}
          </DoctorHead>
        </View>
        <AddressBand address={address} />
        <View style={styles.actions}>
          <PlaceActions phone={phone} onCall={phoneDialer} onDirection={linkToMap} />
        </View>
        <View style={styles.rest}>
          <Divider height={1} color={color.alto} />
          {children}
        </View>
      </ScrollView>
      {button && <View style={styles.foot}>{button}</View>}
    </View>
  );
}

/**
 * `rest` puts the same gap between its children, so the sections passed in need no margins of
 * their own.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: scale(24) },
  head: { paddingVertical: scale(12), paddingHorizontal: margin },
  actions: { paddingVertical: scale(12), paddingHorizontal: margin },
  rest: { gap: scale(16), paddingHorizontal: margin },
  foot: {
    alignItems: 'center',
    paddingVertical: scale(12),
    borderTopWidth: 1,
    borderColor: color.gallery,
  },
});
