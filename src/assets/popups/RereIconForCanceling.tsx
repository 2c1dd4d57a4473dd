/*
 * Draws a ringed face with two dots for eyes and a wavy mouth, all in a single colour that falls
 * back to carnation when none is given.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color as palette } from '../../core/theme/color';

/** An unsure face: is this really to be given up? */
export function RereIconForCanceling({ color = palette.carnation, ...props }: SvgProps) {
  // The ring reaches 13.3 + 1.2 = 14.5 from the middle, just inside the box of 30.
  return (
    <Svg aria-hidden width={30} height={30} viewBox="0 0 30 30" {...props}>
      <Circle cx={15} cy={15} r={13.3} fill="none" stroke={color} strokeWidth={2.4} />
      <Circle cx={10.3} cy={12} r={1.9} fill={color} />
      <Circle cx={19.7} cy={12} r={1.9} fill={color} />
      <Path
        d="M8.5 20.5C10 18.3 11.7 18.3 13 19.8S16 21.6 17.2 19.8S20 18.2 21.5 20"
        fill="none"
        stroke={color}
        strokeWidth={2.2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
