/*
 * Draws eyes and an open mouth in white on a coloured disc, forest green unless told otherwise.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color as palette } from '../../core/theme/color';

/** Good news: a smile on a disc of `color`. */
export function SmilingFace({
  color = palette.forestGreen,
  ...props
}: SvgProps & { color?: string }) {
  // Only the disc takes `color`, so a white one would swallow the whole face.
  return (
    <Svg aria-hidden width={48} height={48} viewBox="0 0 48 48" {...props}>
      <Circle cx={24} cy={24} r={22} fill={color} />
      <Circle cx={16.5} cy={19} r={3} fill={palette.white} />
      <Circle cx={31.5} cy={19} r={3} fill={palette.white} />
      <Path d="M13 27H35C34 34 29.5 37 24 37S14 34 13 27Z" fill={palette.white} />
    </Svg>
  );
}
