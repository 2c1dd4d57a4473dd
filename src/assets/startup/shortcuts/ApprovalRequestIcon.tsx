/*
 * Draws a form with a cross and two written lines, then a pen over its lower right corner. Later
 * shapes cover earlier ones, so the clip must follow the sheet, and the pen's dark tip its yellow
 * shaft.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../../core/theme/color';

/** A medical form and the pen to fill it in. */
export function ApprovalRequestIcon(props: SvgProps) {
  // Props come last, so a caller's width or height replaces 29.7.
  return (
    <Svg aria-hidden width={29.7} height={29.7} viewBox="0 0 32 32" {...props}>
      <Rect x={3} y={4} width={21} height={27} rx={3.5} fill={color.forestGreen} />
      <Rect x={8} y={1} width={11} height={6} rx={2.5} fill={color.deYork} />
      <Path
        d="M13.5 10.5V16.5M10.5 13.5H16.5"
        stroke={color.white}
        strokeWidth={2.8}
        strokeLinecap="round"
      />
      <Path d="M8 21.5H17M8 26H13" stroke={color.deYork} strokeWidth={2.4} strokeLinecap="round" />
      <Path d="M18 29L19 24L27 12.5L31 15.4L22.6 26.6Z" fill={color.buttercup} />
      <Path d="M18 29L18.7 25.4L21.2 27.3Z" fill={color.catalinaBlue} />
    </Svg>
  );
}
