/*
 * Draws two speech bubbles, the answer first, so that the question in front covers its upper left
 * corner.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../../core/theme/color';

/** A question and its answer. */
export function FaqIcon(props: SvgProps) {
  // The question mark is an open line and needs its fill of "none", or the curve would be filled
  // in; its dot is a circle of its own.
  return (
    <Svg aria-hidden width={29.7} height={29.7} viewBox="0 0 32 32" {...props}>
      <Path
        d="M16 11H27A4 4 0 0 1 31 15V23A4 4 0 0 1 27 27V31L22 27H16A4 4 0 0 1 12 23V15A4 4 0 0 1 16 11Z"
        fill={color.deYork}
      />
      <Path
        d="M6 2H18A5 5 0 0 1 23 7V16A5 5 0 0 1 18 21H11L5 26V21A5 5 0 0 1 1 16V7A5 5 0 0 1 6 2Z"
        fill={color.forestGreen}
      />
      <Path
        d="M9.2 8.6C9.4 6.8 10.6 6 12 6C13.8 6 15 7.1 15 8.6C15 10.8 12 10.8 12 13.2"
        fill="none"
        stroke={color.white}
        strokeWidth={2.3}
        strokeLinecap="round"
      />
      <Circle cx={12} cy={16.9} r={1.5} fill={color.white} />
    </Svg>
  );
}
