/*
 * Draws rays, a red dome with a gleam, and a dark base that overlaps the dome by one unit, so no
 * gap shows between them.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../../core/theme/color';

/** An ambulance's light. It sits 10 units above the middle, since its places set it 10 lower. */
export function SosIcon(props: SvgProps) {
  // The raised position scales with the size: at a width and height of 40 the 10 units become 5
  // points, and a place that lowers the icon has to follow.
  return (
    <Svg aria-hidden width={80} height={80} viewBox="0 0 80 80" {...props}>
      <Path
        d="M40 13V16M28 18L30.2 20.4M52 18L49.8 20.4M23 29H26M57 29H54"
        stroke={color.buttercup}
        strokeWidth={2.8}
        strokeLinecap="round"
      />
      <Path d="M30 40V31A10 10 0 0 1 50 31V40Z" fill={color.carnation} />
      <Path
        d="M35 36V31A5 5 0 0 1 40 26"
        fill="none"
        stroke={color.peachSchnapps}
        strokeWidth={2.6}
        strokeLinecap="round"
      />
      <Rect x={25} y={39} width={30} height={7} rx={3} fill={color.catalinaBlue} />
    </Svg>
  );
}
