/*
 * Draws a rounded orange triangle with a white exclamation mark.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** Something is about to be lost. */
export function AlertIcon(props: SvgProps) {
  // The round cap ends the bar at 17.9 and the dot begins at 19.8, so a small gap keeps them
  // apart.
  return (
    <Svg aria-hidden width={29} height={29} viewBox="0 0 29 29" {...props}>
      <Path
        d="M11.4 3.6C12.8 1.2 16.2 1.2 17.6 3.6L27.9 21.6C29.3 24 27.6 27 24.8 27H4.2C1.4 27 -0.3 24 1.1 21.6Z"
        fill={color.buttercup}
      />
      <Path d="M14.5 10V16.4" stroke={color.white} strokeWidth={3} strokeLinecap="round" />
      <Circle cx={14.5} cy={21.6} r={1.8} fill={color.white} />
    </Svg>
  );
}
