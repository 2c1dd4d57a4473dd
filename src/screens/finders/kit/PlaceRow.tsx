import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../../ui/buttons/Touchable';
import { PlaceActions } from '../../../ui/place/PlaceActions';
import { Distance, type Kilometres } from './Distance';

type Props = {
  name: string;
  address?: string | null;
  /** At the end of the address. */
  icon?: ReactNode;
  /** From the member; none for a search in a city. */
  distance?: Kilometres;
  onPress: () => void;
  phone?: string | null;
  onCall: () => void;
  onDirection: () => void;
};

/** A place that was found. The whole row opens it, but for its two buttons. */
export const PlaceRow = ({ name, address, icon, distance, onPress, ...actions }: Props) => (
  <View style={styles.row}>
    <Touchable onPress={onPress} style={styles.place}>
      <Text style={styles.name}>{name}</Text>
      <View style={styles.line}>
        <Text style={styles.address}>{address}</Text>
        {icon}
      </View>
    </Touchable>
    {/* Buttons within a button would be out of a screen reader's reach. */}
    <View style={styles.foot}>
      <View style={styles.actions}>
        <PlaceActions {...actions} />
      </View>
      <Distance distance={distance} />
    </View>
  </View>
);

const footHeight = scale(38);
const margin = scale(14);

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderColor: color.gallery },
  place: {
    gap: scale(4),
    paddingTop: margin,
    paddingHorizontal: scale(20),
    paddingBottom: footHeight + scale(10) + margin,
  },
  name: text.entry,
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  address: {
    flex: 1,
    ...font.regular,
    fontSize: scale(13),
    lineHeight: scale(18),
    color: color.greyishBrown,
  },
  foot: {
    position: 'absolute',
    bottom: margin,
    start: scale(20),
    end: scale(20),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: footHeight,
    pointerEvents: 'box-none',
  },
  actions: { width: 2 * scale(99) + scale(10) },
});
