/*
 * Paints the shoulders, the collar and the stethoscope, and lastly the shared head, which
 * therefore lies over whatever it meets.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../../core/theme/color';
import { Head } from '../../shapes/Head';

/** A doctor with a stethoscope. */
export function DoctorIcon(props: SvgProps) {
  // Two units make one point (66 to 33). The tube ends at y 50, just inside the chest piece, whose
  // top is at 49.6.
  return (
    <Svg aria-hidden width={33} height={33} viewBox="0 0 66 66" {...props}>
      <Path d="M6 64C6 46 16 39 33 39S60 46 60 64Z" fill={color.darkPastelGreen} />
      <Path d="M25 39H41L33 53Z" fill={color.white} />
      <Path
        d="M21 41V49A5 5 0 0 0 26 54M46 41V50"
        fill="none"
        stroke={color.catalinaBlue}
        strokeWidth={3.4}
        strokeLinecap="round"
      />
      <Circle cx={46} cy={54} r={4.4} fill={color.catalinaBlue} />
      <Head x={33} y={22} size={0.64} hair="short" />
    </Svg>
  );
}
