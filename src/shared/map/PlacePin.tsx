import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { SelectedPin } from '../../assets/finders/SelectedPin';
import { scale } from '../../core/theme/windowDimensions';

type Props = {
  isSelected: boolean;
  /** The small one of this kind of place. */
  Pin: ComponentType<SvgProps>;
  width?: number;
  height?: number;
};

/** A place on the map. */
export const PlacePin = ({ isSelected, Pin, width = 16, height = 23 }: Props) =>
  isSelected ? (
    <SelectedPin width={scale(34.1)} height={scale(49.5)} />
  ) : (
    <View style={styles.reach}>
      <Pin width={scale(width)} height={scale(height)} />
    </View>
  );

/** A finger needs more room than the pin. */
const styles = StyleSheet.create({
  reach: { paddingTop: scale(12), paddingHorizontal: scale(10) },
});
