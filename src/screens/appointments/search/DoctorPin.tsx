import { StyleSheet, View } from 'react-native';
import { ProviderPin } from '../../../assets/finders/ProviderPin';
import { SelectedPin } from '../../../assets/finders/SelectedPin';
import { scale } from '../../../core/theme/windowDimensions';

/** A doctor on the map. */
export const DoctorPin = ({ isSelected }: { isSelected: boolean }) =>
  isSelected ? (
    <SelectedPin width={scale(34)} height={scale(50)} />
  ) : (
    <View style={styles.reach}>
      <ProviderPin width={scale(24)} height={scale(30)} />
    </View>
  );

/** A finger needs more room than the pin. */
const styles = StyleSheet.create({
  reach: { paddingTop: scale(12), paddingHorizontal: scale(9) },
});
