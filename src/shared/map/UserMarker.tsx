/*
 * Draws the phone's place on the map as a white icon on a disc, with a larger disc behind it.
 */
import { StyleSheet, View } from 'react-native';
import { color } from '../../core/theme/color';
import { disc } from '../../core/theme/disc';
import { scale } from '../../core/theme/windowDimensions';
import { Icon } from '../../ui/icon/Icon';

/** Where the phone is. */
export const UserMarker = () => (
  <View style={styles.halo}>
    <View style={styles.disc}>
      <Icon name="navigation-variant" size={scale(18)} color={color.white} />
    </View>
  </View>
);

/**
 * The halo has to stay the larger of the two, or nothing of it shows.
 */
const styles = StyleSheet.create({
  halo: disc(62, color.shadowedPizazz),
  disc: disc(42, color.pizazz),
});
