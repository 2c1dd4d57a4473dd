import { StyleSheet, View } from 'react-native';
import { color } from '../../core/theme/color';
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

const discSize = Math.round(scale(42));
const haloSize = Math.round(scale(62));

const styles = StyleSheet.create({
  halo: {
    width: haloSize,
    height: haloSize,
    borderRadius: haloSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.shadowedPizazz,
  },
  disc: {
    width: discSize,
    height: discSize,
    borderRadius: discSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.pizazz,
  },
});
