/*
 * Draws a shield in two tones with a white padlock on it.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** A shield with a padlock: not allowed. */
export function LockedShield(props: SvgProps) {
  // The second path repeats only the right half of the outline and closes along x = 25, so both
  // paths must change together. The padlock's body starts at y 22 and hides the shackle's ends at
  // 23.
  return (
    <Svg aria-hidden width={50} height={50} viewBox="0 0 50 50" {...props}>
      <Path
        d="M25 1C31 6 38 8 45 8V23C45 36 37 45 25 49C13 45 5 36 5 23V8C12 8 19 6 25 1Z"
        fill={color.darkPastelGreen}
      />
      <Path d="M25 1C31 6 38 8 45 8V23C45 36 37 45 25 49Z" fill={color.forestGreen} />
      <Path
        d="M19.5 23V18.5A5.5 5.5 0 0 1 30.5 18.5V23"
        fill="none"
        stroke={color.white}
        strokeWidth={3.2}
      />
      <Rect x={15.5} y={22} width={19} height={14.5} rx={3.5} fill={color.white} />
      <Path d="M25 27.5V31" stroke={color.catalinaBlue} strokeWidth={3} strokeLinecap="round" />
    </Svg>
  );
}
