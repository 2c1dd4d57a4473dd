import type { ViewStyle } from 'react-native';
import { color } from '../../core/theme/color';

/** White things that float over the map. */
export const floating: ViewStyle = {
  position: 'absolute',
  backgroundColor: color.white,
  boxShadow: `0 2px 8px ${color.blackWithLightOpacity}`,
};
