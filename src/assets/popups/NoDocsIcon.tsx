/*
 * Draws two outlined sheets with a crossed circle in front, in strokes only. The group sets one
 * stroke for every shape, so a `stroke` given in the props, which lands on the Svg, does not
 * recolour them.
 */
import Svg, { Circle, G, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** Two sheets and a cross: nothing to show. */
export function NoDocsIcon(props: SvgProps) {
  // Nothing is filled, so the sheet outlines stop short of the circle instead of passing behind
  // it.
  return (
    <Svg aria-hidden width={43} height={51} viewBox="0 0 43 51" {...props}>
      <G
        fill="none"
        stroke={color.carnation}
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        <Path d="M9 7V5A3.5 3.5 0 0 1 12.5 1.5H33A3.5 3.5 0 0 1 36.5 5V27" />
        <Path d="M21 45H5A3.5 3.5 0 0 1 1.5 41.5V11A3.5 3.5 0 0 1 5 7.5H26A3.5 3.5 0 0 1 29.5 11V28" />
        <Path d="M7.5 13.5H13.5V19.5H7.5ZM18.5 16.5H23.5M7.5 25.5H23.5M7.5 31.5H19.5M7.5 37.5H17.5" />
        <Circle cx={31.5} cy={39.5} r={10} />
        <Path d="M28 36L35 43M35 36L28 43" />
      </G>
    </Svg>
  );
}
