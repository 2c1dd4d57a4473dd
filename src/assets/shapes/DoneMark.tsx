import { Circle, G, Path } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** A tick on a green disc, 24 units wide around its place. */
export function DoneMark({ x, y, size = 1 }: { x: number; y: number; size?: number }) {
  return (
    <G transform={`translate(${x} ${y}) scale(${size})`}>
      <Circle r={12} fill={color.forestGreen} />
      <Path
        d="M-5 0L-1.5 3.8L5.5 -3.6"
        fill="none"
        stroke={color.white}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  );
}
