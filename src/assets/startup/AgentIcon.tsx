/*
 * Draws the agent in one required colour plus white. Collar and face are white shapes laid over
 * coloured ones, not holes, so they stay white on any background.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { color as palette } from '../../core/theme/color';

/** A call-centre agent with a headset, all in `color`. */
export function AgentIcon({ color, ...props }: SvgProps & { color: string }) {
  // The white face leaves a rim of the coloured head as hair. The ear pads follow the headset's
  // line and cover the ends of its bow, at 15 and 49.
  return (
    <Svg aria-hidden width={64} height={64} viewBox="0 0 64 64" {...props}>
      <Path d="M6 62C6 48 15 43 32 43S58 48 58 62Z" fill={color} />
      <Path d="M23 42L32 53L41 42Z" fill={palette.white} />
      <Path
        d="M32 8C41 8 45 14 45 23C45 33 39 40 32 40S19 33 19 23C19 14 23 8 32 8Z"
        fill={color}
      />
      <Path
        d="M22 24C28 24 35 21 37 17C38 20 40 22 42 23C42 32 37 37 32 37S22 32 22 24Z"
        fill={palette.white}
      />
      <Path
        d="M15 24C15 10 21 3 32 3S49 10 49 24M49 30C49 35 44 37 37 36"
        fill="none"
        stroke={color}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Rect x={11} y={20} width={8} height={13} rx={4} fill={color} />
      <Rect x={45} y={20} width={8} height={13} rx={4} fill={color} />
      <Path
        d="M28 31Q32 34 36 31"
        fill="none"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
