/*
 * Draws a plug and socket lying apart on a diagonal, with sparks around them.
 */
import Svg, { G, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** A plug out of its socket: a service cannot be reached. */
export function PulledPlug(props: SvgProps) {
  // The parts are laid out level and then turned by 45 degrees. The cords may therefore run from x
  // -6 to 56: 31 from the centre becomes about 22 each way, inside the box. The sparks stand
  // outside the group and aren't turned.
  return (
    <Svg aria-hidden width={50} height={50} viewBox="0 0 50 50" {...props}>
      <G transform="rotate(45 25 25)">
        <Path
          d="M-6 25H4M46 25H56"
          stroke={color.catalinaBlue}
          strokeWidth={5}
          strokeLinecap="round"
        />
        <Path d="M17 20H24M17 30H24" stroke={color.silver} strokeWidth={4} strokeLinecap="round" />
        <Path d="M18 13V37H13A12 12 0 0 1 13 13Z" fill={color.darkPastelGreen} />
        <Path
          d="M32 13H38A12 12 0 0 1 38 37H32A2 2 0 0 1 30 35V15A2 2 0 0 1 32 13Z"
          fill={color.danube}
        />
      </G>
      <Path
        d="M34 6L32 12M43 15L37.5 17.5M8 32L12.5 30.5"
        stroke={color.buttercup}
        strokeWidth={3.2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
