/*
 * Builds a clinic from back to front: a wide low block, a taller one over its middle, then a white
 * cross, door and windows.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../../core/theme/color';

/** A clinic. */
export function CareCentreIcon(props: SvgProps) {
  // The windows at x 5 and 27 stand in the strips that the tall block (8 to 24) leaves free.
  return (
    <Svg aria-hidden width={32} height={32} viewBox="0 0 32 32" {...props}>
      <Rect x={2} y={13} width={28} height={16} rx={2.5} fill={color.deYork} />
      <Rect x={8} y={3} width={16} height={26} rx={2.5} fill={color.forestGreen} />
      <Path
        d="M16 6.5V14.5M12 10.5H20"
        stroke={color.white}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Path d="M13 29V22A3 3 0 0 1 19 22V29Z" fill={color.white} />
      <Path d="M5 18V21M27 18V21" stroke={color.white} strokeWidth={2.6} strokeLinecap="round" />
    </Svg>
  );
}
