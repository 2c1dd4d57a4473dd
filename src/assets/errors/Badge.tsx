import { Circle, G, Path } from 'react-native-svg';
import { color } from '../../core/theme/color';

const signs = { cross: 'M-3 -3L3 3M3 -3L-3 3', exclamation: 'M0 -4V0.8M0 4V4.1' };

type Props = { x: number; y: number; sign: keyof typeof signs };

/** The red disc that says what is wrong with the thing under it. */
export function Badge({ x, y, sign }: Props) {
  return (
    <G transform={`translate(${x} ${y})`}>
      <Circle r={10.5} fill={color.white} />
      <Circle r={8.5} fill={color.carnation} />
      <Path d={signs[sign]} stroke={color.white} strokeWidth={2.6} strokeLinecap="round" />
    </G>
  );
}
