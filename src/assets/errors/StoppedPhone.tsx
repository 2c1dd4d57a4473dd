/*
 * Draws a phone with a page on its screen, marked with an exclamation.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Badge } from './Badge';

/** A phone that could not go on. */
export function StoppedPhone(props: SvgProps) {
  // The green header repeats the screen's corner radius of 5 at the top only and ends straight at
  // y 20, so a change of rx on the screen concerns it too.
  return (
    <Svg aria-hidden width={50} height={70} viewBox="0 0 50 70" {...props}>
      <Rect x={4} y={1} width={38} height={66} rx={8} fill={color.catalinaBlue} />
      <Rect x={8} y={5} width={30} height={58} rx={5} fill={color.white} />
      <Path d="M8 10A5 5 0 0 1 13 5H33A5 5 0 0 1 38 10V20H8Z" fill={color.darkPastelGreen} />
      <Path
        d="M14 29H32M14 36H28M14 43H22"
        stroke={color.alto}
        strokeWidth={3.4}
        strokeLinecap="round"
      />
      <Badge x={39} y={54} sign="exclamation" />
    </Svg>
  );
}
