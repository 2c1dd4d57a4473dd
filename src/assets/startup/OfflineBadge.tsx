/*
 * Draws a white crescent on a grey disc inside a white rim.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** The call centre is closed: the moon. */
export function OfflineBadge(props: SvgProps) {
  // The rim is 13 - 10.5 = 2.5 wide. Two arcs of different radius form the crescent.
  return (
    <Svg aria-hidden width={26} height={26} viewBox="0 0 26 26" {...props}>
      <Circle cx={13} cy={13} r={13} fill={color.white} />
      <Circle cx={13} cy={13} r={10.5} fill={color.grey} />
      <Path d="M13.5 7A6.2 6.2 0 1 0 19 15.4A5.4 5.4 0 0 1 13.5 7Z" fill={color.white} />
    </Svg>
  );
}
