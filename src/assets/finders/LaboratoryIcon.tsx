/*
 * Draws a flask with green liquid and two bubbles.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** A flask. */
export function LaboratoryIcon(props: SvgProps) {
  // The liquid's foot at y 28 meets the inner edge of the outline: 29 less half its stroke of 2.
  // The rim comes last, to cover the outline's top edge at y 4.
  return (
    <Svg aria-hidden width={32} height={32} viewBox="0 0 32 32" {...props}>
      <Path
        d="M12.5 4V12L5 24.5A3 3 0 0 0 7.6 29H24.4A3 3 0 0 0 27 24.5L19.5 12V4Z"
        fill={color.white}
        stroke={color.forestGreen}
        strokeWidth={2}
        strokeLinejoin="round"
      />
      <Path
        d="M9.4 19.5H22.6L26 25A2.6 2.6 0 0 1 24 28H8A2.6 2.6 0 0 1 6 25Z"
        fill={color.deYork}
      />
      <Circle cx={13} cy={24} r={1.6} fill={color.white} />
      <Circle cx={18.5} cy={22.5} r={1.2} fill={color.white} />
      <Path d="M10.5 4H21.5" stroke={color.forestGreen} strokeWidth={2.4} strokeLinecap="round" />
    </Svg>
  );
}
