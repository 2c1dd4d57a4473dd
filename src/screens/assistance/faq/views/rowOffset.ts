import { Platform } from 'react-native';
import { isRTL } from '../../../../core/i18n/i18n';
import { windowDimensions } from '../../../../core/theme/windowDimensions';
import { margin } from '../../../../ui/pages/margin';

/**
 * Where to scroll a row as wide as the window for what stands `distance` from its start. In Arabic
 * browsers count from 0 down, phones from the left edge.
 */
export function rowOffset(distance: number, contentWidth: number): number {
  if (!isRTL()) return distance;
  if (Platform.OS === 'web') return -distance;
  return Math.max(0, contentWidth + 2 * margin - windowDimensions.width - distance);
}
