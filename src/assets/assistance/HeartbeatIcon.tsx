/*
 * Draws a red heart on a pink disc, with a white pulse across it.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** A heart that beats. */
export function HeartbeatIcon(props: SvgProps) {
  // The pulse must come last, or the heart would hide it. It rests at y = 20, the middle of the
  // grid, with a peak at 15 and a dip at 24.
  return (
    <Svg aria-hidden width={40} height={40} viewBox="0 0 40 40" {...props}>
      <Circle cx={20} cy={20} r={20} fill={color.fairPink} />
      <Path
        d="M20 31C11 24 8 20 8 15.5A6 6 0 0 1 20 13A6 6 0 0 1 32 15.5C32 20 29 24 20 31Z"
        fill={color.carnation}
      />
      <Path
        d="M9 20H15L17.5 15L21 24L23.5 20H31"
        fill="none"
        stroke={color.white}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
