/*
 * Draws a ring and a tick as strokes in one colour, green by default, with the ground showing
 * through.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color as palette } from '../../core/theme/color';

/** A tick in a ring. */
export function CheckConfirmationIcon({ color = palette.forestGreen, ...props }: SvgProps) {
  // Radius 12.6 plus half the stroke gives 13.8, just inside the 14 available.
  return (
    <Svg aria-hidden width={28} height={28} viewBox="0 0 28 28" {...props}>
      <Circle cx={14} cy={14} r={12.6} fill="none" stroke={color} strokeWidth={2.4} />
      <Path
        d="M8.2 14.4L12.3 18.5L19.9 10"
        fill="none"
        stroke={color}
        strokeWidth={2.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
