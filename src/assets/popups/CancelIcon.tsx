/*
 * Draws a white cross on a red disc with a pale rim.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** A journey is about to be left. */
export function CancelIcon(props: SvgProps) {
  // The pale circle fills the whole box; the red one, with radius 11, is painted over it and
  // leaves a rim of 3.5.
  return (
    <Svg aria-hidden width={29} height={29} viewBox="0 0 29 29" {...props}>
      <Circle cx={14.5} cy={14.5} r={14.5} fill={color.fairPink} />
      <Circle cx={14.5} cy={14.5} r={11} fill={color.carnation} />
      <Path
        d="M10.8 10.8L18.2 18.2M18.2 10.8L10.8 18.2"
        stroke={color.white}
        strokeWidth={2.6}
        strokeLinecap="round"
      />
    </Svg>
  );
}
