/*
 * Draws a clock face with a padlock over its lower right corner.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** A clock with a padlock: the session has run out. */
export function ExpiredClock(props: SvgProps) {
  // The white Rect under the padlock cuts a gap into the clock, 2.5 wide at the sides and 2 at the
  // foot. The shackle ends at y 35 and the body starts at 34, so the body must come later to cover
  // the ends.
  return (
    <Svg aria-hidden width={50} height={51} viewBox="0 0 50 51" {...props}>
      <Circle cx={23} cy={23} r={22} fill={color.catalinaBlue} />
      <Circle cx={23} cy={23} r={17} fill={color.white} />
      <Path
        d="M23 12.5V23L16.5 27.5"
        fill="none"
        stroke={color.catalinaBlue}
        strokeWidth={3.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x={25} y={27} width={25} height={24} rx={6} fill={color.white} />
      <Path
        d="M32.5 35V31A5 5 0 0 1 42.5 31V35"
        fill={color.white}
        stroke={color.forestGreen}
        strokeWidth={3}
      />
      <Rect x={27.5} y={34} width={20} height={15} rx={4} fill={color.darkPastelGreen} />
      <Path d="M37.5 40V43.5" stroke={color.white} strokeWidth={3} strokeLinecap="round" />
    </Svg>
  );
}
