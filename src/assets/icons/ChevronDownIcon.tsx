/*
 * Draws a single downward stroke with rounded ends, grey by default.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { color as palette } from '../../core/theme/color';

export function ChevronDownIcon({ color = palette.grey, ...props }: SvgProps) {
  // Half the stroke is 0.9, so the tip at 5.9 reaches 6.8 and stays inside the height of 7.
  return (
    <Svg width={14.2} height={7} viewBox="0 0 14.2 7" {...props}>
      <Path
        d="M1.1 1.1L7.1 5.9L13.1 1.1"
        fill="none"
        stroke={color}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
