/*
 * Draws the outlines of a phone and a gear, which take their colour and stroke from one shared
 * group.
 */
import Svg, { Circle, G, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** A phone and a gear: a service that is being prepared. */
export function ComingSoonIcon(props: SvgProps) {
  // The phone's right side is open between 12 and 39 to make room for the gear. The eight teeth
  // set their own stroke of 4 over the group's 2.4.
  return (
    <Svg aria-hidden width={47} height={48} viewBox="0 0 47 48" {...props}>
      <G fill="none" stroke={color.carnation} strokeWidth={2.4} strokeLinecap="round">
        <Path d="M29 12V7A5 5 0 0 0 24 2H8A5 5 0 0 0 3 7V41A5 5 0 0 0 8 46H24A5 5 0 0 0 29 41V39" />
        <Path d="M13 7H19M14 40.5H18" />
        <Path
          d="M34 14.5V18M34 33V36.5M45 25.5H41.5M26.5 25.5H23M41.8 17.7L39.3 20.2M28.7 30.8L26.2 33.3M41.8 33.3L39.3 30.8M28.7 20.2L26.2 17.7"
          strokeWidth={4}
        />
        <Circle cx={34} cy={25.5} r={7.4} />
        <Circle cx={34} cy={25.5} r={2.6} />
      </G>
    </Svg>
  );
}
