import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { DialogTitle } from '../../../ui/layer/Dialog';
import { AddressBand } from '../../../ui/place/AddressBand';
import { PlaceActions } from '../../../ui/place/PlaceActions';
import { Distance, type Kilometres } from './Distance';

type Props = {
  /** What kind of place it is. */
  icon: ReactNode;
  name: string;
  /** How the two stand together, if not one above the other. */
  headStyle?: StyleProp<ViewStyle>;
  address: string;
  /** From the member; none for a search in a city. */
  distance?: Kilometres;
  onCall: () => void;
  onDirection: () => void;
};

/** One place, in a sheet of its own. */
export const PlaceDetails = ({ icon, name, headStyle, address, distance, ...actions }: Props) => (
  <View>
    <View style={[styles.head, headStyle]}>
      {icon}
      <DialogTitle style={styles.name}>{name}</DialogTitle>
    </View>
    <AddressBand address={address} />
    {distance != null && (
      <>
        <View style={styles.distance}>
          <Distance distance={distance} />
        </View>
        <Divider height={1} color={color.alto} />
      </>
    )}
    <View style={styles.actions}>
      <PlaceActions {...actions} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: scale(8), paddingBottom: scale(12) },
  name: {
    flexShrink: 1,
    paddingHorizontal: scale(20),
    textAlign: 'center',
    ...font.semiBold,
    fontSize: scale(16),
    color: color.mineShaft,
  },
  distance: { alignItems: 'center', paddingVertical: scale(10) },
  actions: { paddingVertical: scale(16), paddingHorizontal: scale(20) },
});
