/*
 * Draws a badge card on a strap, marked with an exclamation.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Badge } from './Badge';

/** A member's card that was not recognised. */
export function RefusedCard(props: SvgProps) {
  // The strap comes first, so the card hides its end below y 8. Badge reaches 10.5 from its
  // centre, here to x 49.5 and y 58.5, just within the box.
  return (
    <Svg aria-hidden width={50} height={60} viewBox="0 0 50 60" {...props}>
      <Path d="M17 1H27V12H17Z" fill={color.buttercup} />
      <Rect x={2} y={8} width={40} height={49} rx={7} fill={color.darkPastelGreen} />
      <Rect x={16} y={12} width={12} height={3.4} rx={1.7} fill={color.white} />
      <Circle cx={22} cy={27} r={7} fill={color.white} />
      <Path d="M9 48C9 39 14 36.5 22 36.5S35 39 35 48Z" fill={color.white} />
      <Badge x={39} y={48} sign="exclamation" />
    </Svg>
  );
}
