/*
 * Draws only the letter, as a dot and a stroked stem, without the button around it.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color as palette } from '../../core/theme/color';

/** The letter i, for a round button. */
export function InfoIcon({ color = palette.white, ...props }: SvgProps) {
  // White is the default, so on a white ground the caller must pass another colour.
  return (
    <Svg aria-hidden width={16} height={16} viewBox="0 0 16 16" {...props}>
      <Circle cx={8} cy={3.6} r={1.5} fill={color} />
      <Path
        d="M6.4 7.4H8.2V12.6M6.2 12.8H10.2"
        fill="none"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
