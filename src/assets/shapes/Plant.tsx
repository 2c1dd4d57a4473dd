/*
 * Draws three leaves that share their lowest point, the middle one in front.
 */
import { G, Path } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** A plant that grows out of its place, 40 units high. */
export function Plant({ x, y, size = 1 }: { x: number; y: number; size?: number }) {
  // Scaling leaves the foot in place: at size 0.7 the tip at -42 stands 29.4 above `y`.
  return (
    <G transform={`translate(${x} ${y}) scale(${size})`}>
      <Path d="M0 0C-4 -16 -16 -22 -24 -22C-24 -8 -14 0 0 0Z" fill={color.darkPastelGreen} />
      <Path d="M0 0C4 -20 16 -28 26 -28C26 -10 14 0 0 0Z" fill={color.forestGreen} />
      <Path d="M0 0C-12 -16 -8 -34 0 -42C8 -34 12 -16 0 0Z" fill={color.deYork} />
    </G>
  );
}
