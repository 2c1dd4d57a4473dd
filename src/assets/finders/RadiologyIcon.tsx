/*
 * Draws a green plate with white bones as a fixed 32 by 32 picture that callers can resize.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** An X-ray picture of a chest. */
export function RadiologyIcon(props: SvgProps) {
  // The ribs are open curves, so fill="none" is needed; without it SVG would fill them black.
  return (
    <Svg aria-hidden width={32} height={32} viewBox="0 0 32 32" {...props}>
      <Rect x={4} y={3} width={24} height={26} rx={3.5} fill={color.forestGreen} />
      <Path
        d="M16 7V25M10 11C12 9.5 14 10 16 11.5C18 10 20 9.5 22 11M9 16C11.5 14 14 14.5 16 16C18 14.5 20.5 14 23 16M9.5 21C11.5 19 14 19.5 16 21C18 19.5 20.5 19 22.5 21"
        fill="none"
        stroke={color.white}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
