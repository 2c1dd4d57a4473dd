/*
 * Draws a map pin with a curved line under its tip.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** A pin over the place that it marks. */
export function GpsIcon(props: SvgProps) {
  // Pin and line are white and need a coloured ground to be seen. The tip ends at y 32, above the
  // line's ends at 33.5.
  return (
    <Svg aria-hidden width={27} height={39} viewBox="0 0 27 39" {...props}>
      <Path
        d="M13.5 0A11.5 11.5 0 0 1 25 11.5C25 19.5 13.5 32 13.5 32S2 19.5 2 11.5A11.5 11.5 0 0 1 13.5 0Z"
        fill={color.white}
      />
      <Circle cx={13.5} cy={11.5} r={4.6} fill={color.blueRibbon} />
      <Path
        d="M5.5 33.5C8 37.5 19 37.5 21.5 33.5"
        fill="none"
        stroke={color.white}
        strokeWidth={2.6}
        strokeLinecap="round"
      />
    </Svg>
  );
}
