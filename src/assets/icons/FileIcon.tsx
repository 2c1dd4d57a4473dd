/*
 * Draws a green page with a folded corner and three white lines of text; fileIconGenerator falls
 * back to it for endings it does not know.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** A document that was added to a request. */
export function FileIcon(props: SvgProps) {
  // The darker fold is painted after the page, along its cut corner.
  return (
    <Svg aria-hidden width={24} height={24} viewBox="0 0 24 24" {...props}>
      <Path
        d="M6.5 1.5H14L20.5 8V20A2.5 2.5 0 0 1 18 22.5H6.5A2.5 2.5 0 0 1 4 20V4A2.5 2.5 0 0 1 6.5 1.5Z"
        fill={color.darkPastelGreen}
      />
      <Path d="M14 1.5L20.5 8H16A2 2 0 0 1 14 6Z" fill={color.forestGreen} />
      <Path
        d="M8 12H16.5M8 15.2H16.5M8 18.4H13"
        stroke={color.white}
        strokeWidth={1.6}
        strokeLinecap="round"
      />
    </Svg>
  );
}
