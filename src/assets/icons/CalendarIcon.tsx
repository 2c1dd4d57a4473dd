/*
 * Draws a calendar sheet with two rings and five day dots in one colour, grey unless the caller
 * gives another.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { color as palette } from '../../core/theme/color';

export function CalendarIcon({ color = palette.grey, ...props }: SvgProps) {
  // The dots are lines only 0.1 long; their round caps make them about 1.9 wide, so the caps must
  // stay.
  return (
    <Svg aria-hidden width={18} height={18} viewBox="0 0 18 18" {...props}>
      <Path
        d="M1.9 7.2H16.1M5.4 1V3.6M12.6 1V3.6M4 2.7H14A2.1 2.1 0 0 1 16.1 4.8V14.8A2.1 2.1 0 0 1 14 16.9H4A2.1 2.1 0 0 1 1.9 14.8V4.8A2.1 2.1 0 0 1 4 2.7Z"
        fill="none"
        stroke={color}
        strokeWidth={1.5}
        strokeLinecap="round"
      />
      <Path
        d="M5.4 10.2H5.5M9 10.2H9.1M12.5 10.2H12.6M5.4 13.5H5.5M9 13.5H9.1"
        stroke={color}
        strokeWidth={1.9}
        strokeLinecap="round"
      />
    </Svg>
  );
}
