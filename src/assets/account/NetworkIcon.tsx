/*
 * Draws a mast and its waves in one colour, which fills the dot and strokes the lines.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color as palette } from '../../core/theme/color';

/** A mast that sends. */
export function NetworkIcon({ color = palette.flushOrange, ...props }: SvgProps) {
  // `color` is taken out of the props to reach the shapes; the rest, spread last, win over the
  // size of 32.
  return (
    <Svg aria-hidden width={32} height={32} viewBox="0 0 32 32" {...props}>
      <Circle cx={16} cy={11} r={2.6} fill={color} />
      <Path
        d="M16 14.5L10.5 28M16 14.5L21.5 28M12.9 22.5H19.1M10.8 16A7 7 0 0 1 10.8 6M21.2 16A7 7 0 0 0 21.2 6M7 19A11.5 11.5 0 0 1 7 3M25 19A11.5 11.5 0 0 0 25 3"
        fill="none"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
