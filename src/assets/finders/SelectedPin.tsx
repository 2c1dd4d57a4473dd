/*
 * Draws a large green pin with a cross on a white disc, on its own and without PinShape.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** The place that was chosen on a map. */
export function SelectedPin(props: SvgProps) {
  // The outline starts at 1 and half its stroke is 0.8, so the sides stay inside the box.
  return (
    <Svg aria-hidden width={34} height={49.5} viewBox="0 0 34 49.5" {...props}>
      <Path
        d="M17 1A16 16 0 0 1 33 17C33 29 17 48.5 17 48.5S1 29 1 17A16 16 0 0 1 17 1Z"
        fill={color.forestGreen}
        stroke={color.white}
        strokeWidth={1.6}
      />
      <Circle cx={17} cy={17} r={10} fill={color.white} />
      <Path d="M17 11V23M11 17H23" stroke={color.forestGreen} strokeWidth={4} />
    </Svg>
  );
}
