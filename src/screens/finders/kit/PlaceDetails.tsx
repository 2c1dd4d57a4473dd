import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { BottomSheet, type BottomSheetProps } from '../../../ui/bottomSheet/BottomSheet';
import { DialogTitle } from '../../../ui/layer/Dialog';
import { AddressBand } from '../../../ui/place/AddressBand';
import { PlaceActions } from '../../../ui/place/PlaceActions';
import { Distance, type Kilometres } from './Distance';

type Place = {
  /** What kind of place it is. */
  icon: ReactNode;
  name: string;
  address?: string | null;
  /** From the member; none for a search in a city. */
  distance?: Kilometres;
  phone?: string | null;
  onCall: () => void;
  onDirection: () => void;
};

type Props = Pick<BottomSheetProps, 'ref' | 'cornerRadius' | 'onClose'> & {
  /** In the design. */
  height: number;
  /** The chosen one. */
  place: Place | null;
  /** How icon and name stand together, if not one above the other. */
  headStyle?: StyleProp<ViewStyle>;
  /** Below the buttons. */
  advice?: ReactNode;
};

/** One place, in a sheet of its own. A long name or address leaves its buttons in sight. */
export const PlaceDetails = ({ place, headStyle, advice, height, ...sheet }: Props) => (
  <BottomSheet
    {...sheet}
    // Low and wide windows have large texts, too.
    height={Math.max(scale(height), verticalScale(height))}
    footer={
      place && (
        <>
          <View style={styles.actions}>
            <PlaceActions {...place} />
          </View>
          {advice}
        </>
      )
    }
  >
    {place && (
      <>
        <View style={[styles.head, headStyle]}>
          {place.icon}
          <DialogTitle style={styles.name}>{place.name}</DialogTitle>
        </View>
        <AddressBand address={place.address} />
        {place.distance != null && (
          <>
            <View style={styles.distance}>
              <Distance distance={place.distance} />
            </View>
            <Divider height={1} color={color.alto} />
          </>
        )}
      </>
    )}
  </BottomSheet>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: scale(8), paddingBottom: scale(8) },
  name: {
    flexShrink: 1,
    paddingHorizontal: scale(20),
    textAlign: 'center',
    ...font.semiBold,
    fontSize: scale(16),
    color: color.mineShaft,
  },
  distance: { alignItems: 'center', paddingVertical: scale(10) },
  actions: { paddingVertical: scale(10), paddingHorizontal: scale(20) },
});
